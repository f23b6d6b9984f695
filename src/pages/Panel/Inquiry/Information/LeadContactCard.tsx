import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { stringToColour } from '#/components/theme/stringToColour';
import { Text } from '#/components/theme/Text';
import { dayjs, readDate } from '#/core/dates';
import { formatAnnualIncome, formatPhoneNumber } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import type { LeadContactSummary } from '#/pages/Panel/Leads/LeadContact';
import { habits, webIcons } from '#/pages/Panel/Leads/personIcons';
import { openURL } from '#/platform/links';
import type { InquiryJson } from '../Inquiry';

const SIZE = 50;
const round = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

/** Who has asked, and how to reach them. */
export function LeadContactCard({ inquiry, lead }: { inquiry: InquiryJson; lead: LeadContactSummary }) {
  const { firstName, lastName, primaryEmail, phoneNumbers } = inquiry;
  const { Unknown, ...common } = strings.common;
  const texts = strings.leadsContact.information;
  const name = [firstName, lastName].filter(Boolean).join(' ');
  const portrait = inquiry.leadContactPortrait?.previewUrl;
  const language = /fr/i.test(lead.language ?? '') ? 'FR' : 'EN';
  const age = useNow(() =>
    lead.dateOfBirth ? dayjs().diff(readDate(lead.dateOfBirth).startOf('day'), 'year') : Unknown,
  );
  const gender = getText(`enums.Sex-${lead.gender}`) ?? strings.enums['Sex-NotSpecified'];
  const phone = (number?: string | null) => formatPhoneNumber(number || Unknown);
  const rows = [
    [common['Mobile/Home'], `${phone(lead.mobilePhoneNumber)} / ${phone(lead.homePhoneNumber)}`],
    [
      common.workNumber,
      `${phone(lead.workPhoneNumber)} ${strings.vendors.create.phoneNumberExtension} ${lead.workPhoneNumberExtension || Unknown}`,
    ],
    [texts.age, `${age} (${gender})`],
    [common.jobTitle, lead.jobTitle],
    [texts.income, lead.annualIncome ? formatAnnualIncome(lead.annualIncome) : Unknown],
  ];
  const [smoker, wheelChair, cat, dog] = habits();
  const ownHabits = [smoker, cat, dog, wheelChair].filter(({ key }) => lead[key]);
  return (
    <GenericCard title={strings.inquiryDetail.leadContact.leadContactInfo}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 }}>
        {portrait ? (
          <AuthFastImage source={{ uri: portrait }} style={round} />
        ) : (
          <View
            style={[
              round,
              {
                alignItems: 'center',
                justifyContent: 'center',
                backgroundColor: stringToColour(name || primaryEmail || phoneNumbers?.[0] || ''),
              },
            ]}
          >
            <Icon source="account-outline" size={32} color="white" />
          </View>
        )}
        <View style={{ flex: 1 }}>
          <Text style={{ fontSize: 18 }}>{`${name || primaryEmail || ''} (${language})`}</Text>
          <View style={{ flexDirection: 'row', marginLeft: -12 }}>
            {webIcons.map(
              ({ key, icon }) =>
                !!lead[key] && (
                  <IconBtn
                    key={key}
                    icon={icon}
                    label={texts[key]}
                    size={24}
                    color={Colors.governorBay}
                    onPress={() => openURL(lead[key]!.replace(/^(?!https?:)/i, 'https://'))}
                  />
                ),
            )}
          </View>
        </View>
      </View>
      {inquiry.hasCreditCheckApplication === false && (
        <Tag
          tagColor="red"
          text={strings.inquiryDetail.leadContact.noApplicationFound}
          styles={{ marginBottom: 5 }}
        />
      )}
      {!!primaryEmail && <KeyValueRow title={common.primaryEmail} value={primaryEmail} />}
      {rows.map(([label, value]) => !!value && <KeyValueRow key={label} title={label} value={value} />)}
      {!!ownHabits.length && (
        <View style={{ flexDirection: 'row', gap: 20, marginTop: 8 }}>
          {ownHabits.map(({ key, icon, text }) => (
            <View key={key} role="img" aria-label={text}>
              <Icon source={icon} size={24} color={Colors.MONO_2} />
            </View>
          ))}
        </View>
      )}
    </GenericCard>
  );
}
