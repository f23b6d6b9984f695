import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { InsurancePicture } from '#/pages/Panel/Insurance/InsurancePicture';
import { LearnMorebtn } from '#/pages/Panel/Insurance/LearnMorebtn';
import { RentersInsurance } from '#/pages/Panel/Insurance/RentersInsurance';
import type { UninsuredUnit } from '#/pages/Panel/Insurance/TenantInsurance';
import { openInBrowser } from '#/platform/links';

const heading = { fontSize: 18, lineHeight: 23, fontWeight: '700' } as const;

type Props = { unit: UninsuredUnit; onStopAsking: () => void };

/** Invites a tenant without insurance to a quote, until it is closed. */
export function InsuranceInvitation({ unit, onStopAsking }: Props) {
  const [step, setStep] = useState<'invited' | 'learning' | 'done'>('invited');
  const texts = strings.insurance;
  const { hasPreviousInsuranceQuote: hasQuote } = unit;

  function stopAsking() {
    setStep('done');
    onStopAsking();
  }
  function getQuote() {
    if (!hasQuote) setStep('done');
    openInBrowser(hasQuote ? unit.previousInsuranceQuoteRecallUrl : unit.insuranceDirectQuoteUrl);
  }

  if (step === 'learning') return <RentersInsurance unit={unit} onClose={() => setStep('done')} />;
  return (
    <BottomModal isVisible={step === 'invited'} onBackButtonPress={() => setStep('done')}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, padding: 20 }}>
        <Text style={{ flex: 1, fontSize: 20, lineHeight: 26 }}>{unit.spaceAddress}</Text>
        <IconBtn icon="close" label={strings.common.Close} onPress={stopAsking} />
      </View>
      <ScrollView contentContainerStyle={{ paddingHorizontal: 20, gap: 12 }}>
        <Text style={heading}>{texts.areYouPrepared}</Text>
        <InsurancePicture />
        <Text style={heading}>{texts.makeSureApartmentCovered}</Text>
        <HtmlRenderer html={texts.answerQuestionsDesc} tagsStyles={{ p: { marginVertical: 0 } }} />
        <LearnMorebtn onLearnMore={() => setStep('learning')} />
      </ScrollView>
      <View style={{ padding: 20 }}>
        <PrimaryButton title={hasQuote ? texts.continueQuote : texts.getOnlineQuote} onPress={getQuote} />
        <TouchableOpacity
          accessibilityRole="button"
          onPress={stopAsking}
          style={{ alignSelf: 'center', padding: 10 }}
        >
          <Text style={{ color: Colors.label, textDecorationLine: 'underline' }}>
            {texts.donotAskAgain.trim()}
          </Text>
        </TouchableOpacity>
      </View>
    </BottomModal>
  );
}
