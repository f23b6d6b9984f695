import { Colors } from '#/components/theme/Colors';
import { getText } from '#/core/texts/strings';
import { DotValue } from '#/pages/Panel/Lease/DotValue';

/** Every other status is green. */
const colors: Record<string, string> = {
  Pending: Colors.purple_3,
  Upcoming: '#1890FF',
  Expired: Colors.error,
  Past: Colors.orange_2,
};

/** The status of a lease or a showing, with its colour before it. */
export const LeadStatusDot = ({ status }: { status?: string | null }) => (
  <DotValue
    color={colors[status ?? ''] ?? Colors.green}
    text={getText(`enums.lease-status-${status}`) ?? status ?? ''}
  />
);
