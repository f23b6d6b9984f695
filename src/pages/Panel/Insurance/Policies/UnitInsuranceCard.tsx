import { Card } from '#/components/cards/Card';
import { Tag } from '#/components/labels/Tag';
import { strings } from '#/core/texts/strings';
import { RentalInsuranceTag } from '../Units/RentalInsuranceTag';

/** What the server tells of a unit above its policies. */
export interface UnitInsurance {
  unitName: string | null;
  buildingName: string | null;
  rentalInsuranceStatus?: string;
  activePoliciesNumber?: number;
  /** An insurer vouches for one of the policies. */
  isVerified?: boolean;
  insuranceCompany?: string | null;
}

/** Whether those who live in a unit are insured. */
export function UnitInsuranceCard({ unit }: { unit: UnitInsurance }) {
  const labels = strings.insurancePolicyList.dashboard;
  const { Yes, No } = strings.common;
  const verified = unit.isVerified ? (
    <Tag text={[Yes, unit.insuranceCompany].filter(Boolean).join(' - ')} tagColor="green" />
  ) : (
    <Tag text={No} tagColor="red" />
  );
  return (
    <Card
      title={labels.title}
      data={[
        { key: labels.unitName, value: unit.unitName },
        { key: labels.building, value: unit.buildingName },
        {
          key: labels.insuranceStatus,
          viewValue: <RentalInsuranceTag isStrong status={unit.rentalInsuranceStatus} />,
        },
        { key: labels.activePolicy, value: unit.activePoliciesNumber },
        { key: labels.verifiedPolicy, viewValue: verified },
      ]}
    />
  );
}
