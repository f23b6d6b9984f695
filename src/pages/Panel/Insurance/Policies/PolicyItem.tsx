import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/cards/Tag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { PolicyRow } from '../InsurancePolicy';
import { policyTypeText } from '../InsurancePolicy';
import { InsuranceStatus } from './InsuranceStatus';
import { InsuranceSubStatusTag, VerificationTag, YesNoTag } from './PolicyTags';

type Props = Pick<ListRowProps<PolicyRow>, 'item' | 'isUnavailable'> & {
  onOpen: (policy: PolicyRow) => void;
};

/** A policy in the lists of the company. */
export function PolicyItem({ item: policy, isUnavailable, onOpen }: Props) {
  const labels = strings.insurancePolicyList.row;
  const { subStatus, buildingName, unitName, manualVerificationStatus, endDate } = policy;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={policy.policyNumber}
      callBackHandler={() => onOpen(policy)}
      rightItem={
        <>
          <InsuranceStatus status={policy.status} />
          {subStatus !== 'None' && <InsuranceSubStatusTag subStatus={subStatus} />}
        </>
      }
      rows={
        <>
          <KeyValueRow isPlain title={labels.buildingName} value={buildingName} />
          <KeyValueRow isPlain title={labels.unitName} value={unitName} />
          <KeyValueRow isPlain title={labels.policyHolderName} value={policy.policyHolderName} />
          {policy.isEndingSoon && (
            <KeyValueRow
              isPlain
              title={labels.isEndingSoon}
              viewValue={<Tag text={strings.enums.isEndingSoonTrue} tagColor="orange" />}
            />
          )}
          <KeyValueRow
            isPlain
            title={labels.policyType}
            viewValue={<Tag text={policyTypeText(policy.policyType)} tagColor="green" />}
          />
          <KeyValueRow title={labels.isVerified} viewValue={<YesNoTag isYes={policy.isVerified} />} />
          {!!manualVerificationStatus && manualVerificationStatus !== 'None' && (
            <KeyValueRow
              isPlain
              title={labels.manualVerificationStatus}
              viewValue={<VerificationTag status={manualVerificationStatus} />}
            />
          )}
          <KeyValueRow
            isPlain
            title={labels.startDate}
            value={toDateDisplayFormat(dayOf(policy.startDate), 'LL')}
          />
          {!!endDate && (
            <KeyValueRow title={labels.endDate} value={toDateDisplayFormat(dayOf(endDate), 'LL')} />
          )}
        </>
      }
    />
  );
}
