import { groupBy } from 'es-toolkit';
import type { OptionSection } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import type { TenantOption } from './LeaseService';

const tenantLabel = ({ firstName, lastName, unitList, email }: TenantOption) =>
  [[firstName, lastName, unitList?.join(',')].filter(Boolean).join(' '), email].filter(Boolean).join(' - ');

/** The tenants to choose from. Those without a lease come first. */
export function tenantSections(groups: { status: string; tenants: TenantOption[] }[]): OptionSection[] {
  const { notInLease, inNonRenewalLease, allOthers } = strings.documents;
  const titles: Record<string, string> = { NotInLease: notInLease, InNonRenewalLease: inNonRenewalLease };
  const byTitle = groupBy(groups, ({ status }) => titles[status] ?? allOthers);
  return [notInLease, inNonRenewalLease, allOthers]
    .map((title) => ({
      title,
      data: (byTitle[title] ?? [])
        .flatMap(({ tenants }) => tenants ?? [])
        .map((tenant) => ({ id: tenant.id, name: tenantLabel(tenant) })),
    }))
    .filter(({ data }) => data.length);
}
