import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { formatAnnualIncome } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { LeadContactSummary } from '../LeadContact';
import { wishIcon, wishKeys, wishText } from '../leadRequests';
import { SummaryCard } from '../SummaryCard';

type Props = { detailSummary: LeadContactSummary; navigateToDetails: () => void };

/** Work, age and income of a lead contact, and an icon for each of its wishes. */
export function LeadProfileCard({ detailSummary: lead, navigateToDetails }: Props) {
  const { Unknown, jobTitle, age, income, viewDetails } = strings.common;
  const gender = getText(`enums.Sex-${lead.gender}`) ?? strings.enums['Sex-NotSpecified'];
  return (
    <SummaryCard
      title={strings.callsAndTextsLogs.linkLead.leadProfile}
      action={viewDetails}
      onAction={navigateToDetails}
    >
      <KeyValueRow title={jobTitle} value={lead.jobTitle || Unknown} />
      <KeyValueRow title={age} value={`${lead.age ?? Unknown} (${gender})`} />
      <KeyValueRow
        title={income}
        value={lead.annualIncome ? formatAnnualIncome(Number(lead.annualIncome)) : Unknown}
      />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 10 }}>
        {wishKeys
          .filter((wish) => lead[wish])
          .map((wish) => (
            <View key={wish} role="img" aria-label={wishText(wish)}>
              <Icon source={wishIcon(wish)} size={24} color={Colors.MONO_2} />
            </View>
          ))}
      </View>
    </SummaryCard>
  );
}
