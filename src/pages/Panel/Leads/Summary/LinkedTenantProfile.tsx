import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import { Tenant } from '#/pages/Panel/Lease/Tenant';
import type { LeadContactSummary } from '../LeadContact';
import { SummaryCard } from '../SummaryCard';

type Props = { linkedTenant: NonNullable<LeadContactSummary['linkedTenant']> };

/** The tenant that a lead contact has become. */
export function LinkedTenantProfile({ linkedTenant: tenant }: Props) {
  const service = new DataService(Tenant, useLoader());
  const { Unknown, Name, email, Work, ViewTenant } = strings.common;
  const { linkedTenantMobileNumber: mobile, linkedTenantHomeNumber: home } = tenant;
  return (
    <SummaryCard
      title={strings.inquiryDetail.linkedTenant.linkedTenant}
      action={hasPage('TenantsDetails') ? ViewTenant : undefined}
      onAction={() => service.navigateToDetails({ id: tenant.linkedTenantUserId }, true)}
    >
      <KeyValueRow title={Name} value={tenant.linkedTenantName || Unknown} />
      <KeyValueRow title={email} value={tenant.linkedTenantEmail || Unknown} />
      <KeyValueRow
        title={strings.common['Mobile/Home']}
        value={`${mobile || Unknown} (${home || Unknown})`}
      />
      <KeyValueRow title={Work} value={tenant.linkedTenantWorkNumber || Unknown} />
    </SummaryCard>
  );
}
