import { TouchableOpacity } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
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
  const [mobile, home, work] = [
    tenant.linkedTenantMobileNumber,
    tenant.linkedTenantHomeNumber,
    tenant.linkedTenantWorkNumber,
  ].map((phone) => formatPhoneNumber(phone || Unknown));
  const canOpen = hasPage('TenantsDetails');
  const open = useTap(() => service.navigateToDetails({ id: tenant.linkedTenantUserId }, true));
  return (
    <SummaryCard
      title={strings.inquiryDetail.linkedTenant.linkedTenant}
      action={canOpen ? ViewTenant : undefined}
      onAction={open}
    >
      <KeyValueRow
        title={Name}
        viewValue={
          <TouchableOpacity
            accessibilityRole={canOpen ? 'link' : undefined}
            disabled={!canOpen}
            onPress={open}
          >
            <Text style={[cardStyles.value, canOpen && { color: Colors.governorBay }]}>
              {tenant.linkedTenantName || Unknown}
            </Text>
          </TouchableOpacity>
        }
      />
      <KeyValueRow title={email} value={tenant.linkedTenantEmail || Unknown} />
      <KeyValueRow title={strings.common['Mobile/Home']} value={`${mobile} (${home})`} />
      <KeyValueRow title={Work} value={work} />
    </SummaryCard>
  );
}
