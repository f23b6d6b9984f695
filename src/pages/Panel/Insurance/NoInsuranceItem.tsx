import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Separator } from '#/components/labels/Separator';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { openInBrowser } from '#/platform/links';
import { InsurancePicture } from './InsurancePicture';
import { LearnMorebtn } from './LearnMorebtn';
import { RentersInsurance } from './RentersInsurance';
import type { UninsuredUnit } from './TenantInsurance';

type Props = {
  unit: UninsuredUnit;
  /** Offers the insurer's online quote. */
  showQuoteContent?: boolean;
};

const heading = { fontSize: 18, lineHeight: 23, fontWeight: '700', color: Colors.gunPowder } as const;

/** An apartment without insurance: the way to a quote, and to the upload of a proof. */
export function NoInsuranceItem({ unit, showQuoteContent = true }: Props) {
  const [isLearning, setIsLearning] = useState(false);
  const upload = useTap(() => NavigationManager.panel.push('TenantCreatePolicy', { unitId: unit.id }));
  const { insurance } = strings;
  const { missingInsuranceDocuments, manuallyCreate: texts } = strings.insurancePolicy;
  const hasQuote = showQuoteContent && !unit.isCommercialUnit;
  const quoteUrl = unit.hasPreviousInsuranceQuote
    ? unit.previousInsuranceQuoteRecallUrl
    : unit.insuranceDirectQuoteUrl;

  return (
    <View style={[cardStyles.container, { padding: 20, gap: 12 }]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Icon source="home-alert-outline" size={26} color={Colors.gunPowder} />
        <Text style={{ flex: 1, fontSize: 18, lineHeight: 23 }}>{unit.spaceAddress}</Text>
      </View>
      <Text style={heading}>{hasQuote ? insurance.areYouPrepared : missingInsuranceDocuments}</Text>
      {unit.isTenantInsuranceRequired && (
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            gap: 10,
            padding: 10,
            borderRadius: 5,
            backgroundColor: Colors.orange_6,
          }}
        >
          <Icon source="alert-circle-outline" size={22} color={Colors.gunPowder} />
          <Text style={{ flex: 1, lineHeight: 20, fontWeight: '700' }}>{texts.needUploadProof}</Text>
        </View>
      )}
      {hasQuote && (
        <>
          <InsurancePicture />
          <Text style={heading}>{insurance.makeSureApartmentCovered}</Text>
          <HtmlRenderer html={insurance.answerQuestionsDesc} tagsStyles={{ p: { marginVertical: 0 } }} />
          <View>
            {!!quoteUrl && (
              <PrimaryButton
                title={unit.hasPreviousInsuranceQuote ? insurance.continueQuote : insurance.getOnlineQuote}
                onPress={() => openInBrowser(quoteUrl)}
              />
            )}
            <LearnMorebtn onLearnMore={() => setIsLearning(true)} />
          </View>
        </>
      )}
      {!unit.isCommercialUnit && (
        <>
          <Separator />
          <Text style={heading}>{insurance.alreadyInsured}</Text>
        </>
      )}
      <Text style={{ color: Colors.label }}>{texts.youCanUploadInsuranceProof}</Text>
      <OutlineButton
        title={texts.uploadProofOfInsurance}
        titleColor={Colors.mountainMeadowOne}
        borderColor={Colors.mountainMeadowOne}
        onPress={upload}
      />
      {isLearning && <RentersInsurance unit={unit} onClose={() => setIsLearning(false)} />}
    </View>
  );
}
