import { groupBy } from 'es-toolkit';
import type { DateInput } from '#/core/dates';
import { readDate } from '#/core/dates';
import type { OptionSection } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import type { QuickLeaseBody, TenantOption } from '../LeaseService';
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
  // With a time of day, an evening's lease would start tomorrow.
  const start = form.isCustomStart ? readDate(form.startDate).startOf('day').toISOString() : undefined;
  return {
    comments: form.comments,
    isTrackBalance: false,
    tenants: form.tenantIds.map((id, index) => ({ id, isLessee: index === 0 })),
    startDateMode: form.isCustomStart ? 'Custom' : 'Today',
    startDate: start,
    leaseClauses: form.spaces.map(({ unitId }) => ({ unitId, start, isEnableTax: false })),
  };
}

const tenantLabel = ({ firstName, lastName, unitList, email }: TenantOption) =>
  [`${firstName} ${lastName} ${unitList?.join(',') ?? ''}`.trim(), email].filter(Boolean).join(' - ');

/** Those without a lease come first. */
export function tenantSections(groups: { status: string; tenants: TenantOption[] }[]): OptionSection[] {
  const { notInLease, inNonRenewalLease, allOthers } = strings.documents;
  const titles: Record<string, string> = { NotInLease: notInLease, InNonRenewalLease: inNonRenewalLease };
  const byTitle = groupBy(groups, ({ status }) => titles[status] ?? allOthers);
  return [notInLease, inNonRenewalLease, allOthers]
    .map((title) => ({
      title,
      data: (byTitle[title] ?? [])
        .flatMap(({ tenants }) => tenants)
        .map((tenant) => ({ id: tenant.id, name: tenantLabel(tenant) })),
    }))
    .filter(({ data }) => data.length);
}
