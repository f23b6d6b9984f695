import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { DotItem } from '#/components/labels/DotItem';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { PaymentAlert } from './PaymentAlert';
import type { PolicySummary } from './TenantInsurance';

const statusColors: Record<string, string> = {
  Active: 'green',
  Expired: 'red',
  Pending: 'red',
  Cancelled: 'red',
};

/** A policy in short, as its tenant reads it: where, who, and whether it is in force. */
export function PolicySummaryCard({ policy, isClickable }: { policy: PolicySummary; isClickable?: boolean }) {
  const { status, subStatus, endDate } = policy;
  const color = isClickable ? Colors.blue_2 : Colors.gunPowder;
  return (
    <View style={{ padding: 20, gap: 6 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Icon source={isClickable ? 'shield-home' : 'shield-check'} size={24} color={color} />
        <Text style={{ flex: 1, fontSize: 18, fontWeight: '700', color }}>{policy.unitAddress}</Text>
      </View>
      <Text style={{ fontWeight: '700' }}>{policy.policyHolderName}</Text>
      {!!policy.unitDetailAddress && <Text>{policy.unitDetailAddress}</Text>}
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 }}>
        {status === 'Upcoming' && <DotItem isSmall color={Colors.blue_2} />}
        {status! in statusColors && (
          <Tag text={getText(`enums.status.${status}`)} tagColor={statusColors[status!]} />
        )}
        {subStatus !== 'None' && (
          <Text>{` - ${getText(`enums.subStatus.${subStatus ?? null}`) ?? subStatus}`}</Text>
        )}
        {policy.manualVerificationStatus === 'PendingReview' && (
          <Tag text={strings.filterValues.manualVerificationStatus.PendingReview} tagColor="orange" />
        )}
      </View>
      {!!endDate && (
        <Text>
          {`${strings.insurancePolicy.policyEnding} `}
          <Text style={{ fontWeight: '700' }}>{toDateDisplayFormat(dayOf(endDate), 'LL')}</Text>
        </Text>
      )}
      {policy.isEndingSoon && <Tag text={strings.enums.isEndingSoonTrue} tagColor="orange" />}
      <PaymentAlert policy={policy} />
    </View>
  );
}
