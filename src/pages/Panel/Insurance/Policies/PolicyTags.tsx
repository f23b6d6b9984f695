import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';

const red = { textColor: Colors.tag_red_text, backgroundColor: Colors.tag_red_background };
const orange = { textColor: Colors.orange_2, backgroundColor: Colors.orange_6 };

const subStatusColors: Record<string, typeof red> = {
  NonPayment: red,
  ManualTerminatedByTenant: red,
  ManualTerminatedByManager: red,
  ManualTerminatedBySystem: orange,
  CancelInProgressForNonPayment: red,
};

/** Why a policy ended, or is about to. */
export function InsuranceSubStatusTag({ subStatus }: { subStatus?: string | null }) {
  const colors = subStatusColors[subStatus ?? ''];
  return colors ? <Tag text={getText(`enums.subStatus.${subStatus}`)} {...colors} /> : null;
}

const verificationColors: Record<string, string> = { Declined: 'red', Verified: 'green' };

/** What a manager found about a proof. */
export const VerificationTag = ({ status }: { status?: string | null }) => (
  <Tag
    text={getText(`filterValues.manualVerificationStatus.${status}`)}
    tagColor={verificationColors[status ?? ''] ?? 'orange'}
  />
);

export const YesNoTag = ({ isYes }: { isYes?: boolean }) => (
  <Tag text={isYes ? strings.common.Yes : strings.common.No} tagColor={isYes ? 'green' : 'red'} />
);
