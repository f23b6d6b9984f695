import type { DateInput } from '#/core/dates';
import { noonOf } from '#/core/dates';
import type { QuickLeaseBody } from '../LeaseService';
import type { SpaceInfo } from '../SelectSpaceModal';

export interface QuickLease {
  /** The first one signs the lease. */
  tenantIds: number[];
  /** The lease starts on `startDate`, not today. */
  isCustomStart: boolean;
  startDate: DateInput;
  spaces: SpaceInfo[];
  /** HTML. */
  comments: string;
}

export function quickLeaseBody(form: QuickLease): QuickLeaseBody {
  const start = form.isCustomStart ? noonOf(form.startDate) : undefined;
  return {
    comments: form.comments,
    isTrackBalance: false,
    tenants: form.tenantIds.map((id, index) => ({ id, isLessee: index === 0 })),
    startDateMode: form.isCustomStart ? 'Custom' : 'Today',
    startDate: start,
    leaseClauses: form.spaces.map(({ unitId }) => ({ unitId, start, isEnableTax: false })),
  };
}
