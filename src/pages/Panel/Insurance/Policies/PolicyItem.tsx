import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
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
  const { row: labels, filters } = strings.insurancePolicyList;
  const { subStatus, buildingName, unitName, manualVerificationStatus, endDate } = policy;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={policy.policyNumber}
      callBackHandler={() => onOpen(policy)}
      rightItem={
        <>
          <Tag label={labels.policyType} text={policyTypeText(policy.policyType)} tagColor="green" />
          <InsuranceStatus status={policy.status} />
        </>
      }
      rows={
        <>
          <FactLine>
            <KeyValueRow isPlain title={labels.policyHolderName} value={policy.policyHolderName} />
            <KeyValueRow isPlain title={labels.buildingName} value={buildingName} />
            <KeyValueRow isPlain title={labels.unitName} value={unitName} />
          </FactLine>
          <FactLine wraps>
            <KeyValueRow
              isPlain
              title={labels.startDate}
              value={toDateDisplayFormat(dayOf(policy.startDate), 'LL')}
            />
            {!!endDate && (
              <KeyValueRow title={labels.endDate} value={toDateDisplayFormat(dayOf(endDate), 'LL')} />
            )}
          </FactLine>
          <FactLine wraps>
            {/* The row's own label leaves the second tag no room in French. */}
            <KeyValueRow title={filters.isVerified} viewValue={<YesNoTag isYes={policy.isVerified} />} />
            {!!manualVerificationStatus && manualVerificationStatus !== 'None' && (
              <KeyValueRow
                isPlain
                title={labels.manualVerificationStatus}
                viewValue={<VerificationTag status={manualVerificationStatus} />}
              />
            )}
          </FactLine>
          {policy.isEndingSoon && (
            <KeyValueRow
              isPlain
              title={labels.isEndingSoon}
              viewValue={<Tag text={strings.enums.isEndingSoonTrue} tagColor="orange" />}
            />
          )}
          {subStatus !== 'None' && (
            <KeyValueRow
              isPlain
              title={labels.subStatus}
              viewValue={<InsuranceSubStatusTag subStatus={subStatus} />}
            />
          )}
        </>
      }
    />
  );
}
