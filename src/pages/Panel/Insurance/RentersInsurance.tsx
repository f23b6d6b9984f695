import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { IconBtn } from '#/components/buttons/IconBtn';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { cardStyles } from '#/components/cards/cardStyles';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { openInBrowser } from '#/platform/links';
import { InsuranceLogo } from './InsuranceLogo';
import { InsurancePicture } from './InsurancePicture';
import { InsuranceService } from './InsuranceService';
import { InsuranceStartNewQuote } from './InsuranceStartNewQuote';
import type { UninsuredUnit } from './TenantInsurance';

const perils = [
  ['fire', 'fire'],
  ['water', 'water'],
  ['theft', 'lock-open-alert-outline'],
] as const;

const Title = ({ children }: { children: ReactNode }) => (
  <Text style={{ fontSize: 18, lineHeight: 23, fontWeight: '700', color: Colors.gunPowder }}>{children}</Text>
);

const Html = ({ children }: { children?: string | null }) => (
  <HtmlRenderer
    html={children}
    baseFontStyle={{ lineHeight: 22, color: Colors.label }}
    tagsStyles={{ p: { marginVertical: 0 }, a: { color: Colors.ceruleanBlue } }}
  />
);

type Props = { unit: UninsuredUnit; onClose: () => void };

/** Why a tenant needs insurance, and who offers it for this apartment. Mount it only while it is open. */
export function RentersInsurance({ unit, onClose }: Props) {
  const id = unit.spaceId || unit.id;
  const { answer } = useAnswer(() => InsuranceService.getUnitQuoteBaseInfo(id), { about: id });
  const [isAsking, setIsAsking] = useState(false);
  const [isOpen, setIsOpen] = useState(true);
  const texts = strings.insurance;
  const insurer = answer?.data;
  const hasPrevious = unit.hasPreviousInsuranceQuote;

  // The sheet goes down first; the question is a dialog in its place.
  const close = isAsking ? onClose : () => setIsOpen(false);
  const startNew = () => {
    close();
    openInBrowser(insurer?.insuranceDirectQuoteUrl || unit.insuranceDirectQuoteUrl);
  };
  if (isAsking) return <InsuranceStartNewQuote startNew={startNew} goBack={close} />;

  const phone = insurer?.insuranceCompanyPhoneNumber;
  const logo = (
    <InsuranceLogo
      logoName={insurer?.insuranceCompanyLogo}
      insuranceCarrierName={insurer?.insuranceCompanyName}
    />
  );
  const header = (
    <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <Icon source="shield-home-outline" size={26} color={Colors.mountainMeadowOne} />
      <Text style={{ fontSize: 20, color: Colors.mountainMeadowOne }}>{texts.rentersInsurance}</Text>
    </View>
  );
  const card = [cardStyles.container, { padding: 20, gap: 12 }];

  return (
    <BottomModal isVisible={isOpen} onBackdropPress={close} onBackButtonPress={close} onGone={onClose}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
        contentContainerStyle={{ paddingBottom: 15 }}
      >
        <View style={card}>
          <View style={{ flexDirection: 'row', alignItems: 'center', marginRight: -12 }}>
            {header}
            <IconBtn icon="close" label={strings.common.Close} size={24} onPress={close} />
          </View>
          <InsurancePicture />
          <Html>{texts.rentersInsuranceCardParagraph1}</Html>
          <Title>{texts.rentersInsuranceCardTitle1}</Title>
          <Html>{texts.rentersInsuranceCardParagraph2}</Html>
          <Text style={{ lineHeight: 22, color: Colors.label }}>{texts.rentersInsuranceCardParagraph3}</Text>
          <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
            {perils.map(([peril, icon]) => (
              <View key={peril} style={{ alignItems: 'center', gap: 4 }}>
                <Icon source={icon} size={36} color={Colors.governorBay} />
                <Text>{texts[peril]}</Text>
              </View>
            ))}
          </View>
          <Text style={{ lineHeight: 22, color: Colors.label }}>{texts.rentersInsuranceCardParagraph4}</Text>
          {insurer && (
            <>
              <Title>{texts.rentersInsuranceCardTitle2}</Title>
              {logo}
            </>
          )}
          {hasPrevious && (
            <OutlineButton
              title={texts.startNewQuote}
              titleColor={Colors.mountainMeadowOne}
              borderColor={Colors.mountainMeadowOne}
              onPress={() => setIsAsking(true)}
            />
          )}
        </View>
        {!!insurer?.insuranceCompanyDescription && (
          <View style={card}>
            {header}
            {logo}
            <Html>{insurer.insuranceCompanyDescription}</Html>
          </View>
        )}
        {!!phone && (
          <View style={[card, { flexDirection: 'row', alignItems: 'center' }]}>
            <Icon source="phone-outline" size={24} color={Colors.mountainMeadowOne} />
            <View style={{ flex: 1 }}>
              {/* The link's address, then its text. */}
              <Html>
                {texts.questionCall
                  .replace('{{phoneNumber}}', phone)
                  .replace('{{phoneNumber}}', formatPhoneNumber(phone))}
              </Html>
            </View>
          </View>
        )}
      </ScrollView>
      <View style={{ flexDirection: 'row' }}>
        {hasPrevious ? (
          <BottomSaveButton
            saveTitle={texts.continueQuote}
            onSave={() => openInBrowser(unit.previousInsuranceQuoteRecallUrl)}
          />
        ) : (
          <BottomSaveButton saveTitle={texts.getOnlineQuote} onSave={startNew} />
        )}
      </View>
    </BottomModal>
  );
}
