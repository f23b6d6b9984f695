import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { cardStyles } from '#/components/cards/cardStyles';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { PickerLocalSearchDialog } from '#/components/pickOne/PickerLocalSearchDialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import { useSubmit } from '#/frame/useSubmit';
import type { TenantMatch } from '#/pages/Panel/Leads/LeadContactService';
import { LeadContactService } from '#/pages/Panel/Leads/LeadContactService';
import { Tenant } from '#/pages/Panel/Lease/Tenant';
import type { InquiryJson } from '../Inquiry';
import { NothingYet } from './NothingYet';

type Props = { leadContactId: number; tenant: InquiryJson['linkedTenant']; reload: () => void };

/** The tenant that a lead contact has become: to link, to open and to unlink. */
export function LinkedTenantCard({ leadContactId, tenant, reload }: Props) {
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  /** Those to choose from, while the dialog is open. */
  const [matches, setMatches] = useState<TenantMatch[] | null>(null);
  const texts = strings.inquiryDetail;
  const { Unknown, Name, email, Work } = strings.common;

  function onDone() {
    reload();
    LeadContactService.refresh(leadContactId);
  }
  const findMatches = () =>
    submit(() => LeadContactService.fetchPossibleTenants(leadContactId), {
      inBackground: true,
      onDone: ({ list }) => setMatches(list ?? []),
    });
  const link = (tenantId: number) =>
    submit(() => LeadContactService.linkTenant(leadContactId, tenantId), {
      success: texts['tenant-linked-success'],
      onDone,
    });
  const unlink = () =>
    submit(() => LeadContactService.unlinkTenant(leadContactId), {
      success: texts['unlink-success'],
      onDone,
    });

  if (!tenant?.linkedTenantUserId)
    return (
      <GenericCard title={texts.linkedTenant.linkedTenant}>
        <NothingYet icon="account-off-outline" text={texts.linkedTenant.noTenantLinked} />
        <PrimaryButton title={texts.linkToTenant} isLoading={isBusy} onPress={findMatches} />
        <PickerLocalSearchDialog
          visible={!!matches}
          title={texts.linkLeadToTenant}
          options={matches?.map((match) => ({
            id: match.tenantUserId,
            name: [match.tenantFirstName, match.tenantLastName, match.tenantEmail].filter(Boolean).join(' '),
          }))}
          onDismiss={() => setMatches(null)}
          onSubmit={(tenantId: number | null) => {
            setMatches(null);
            if (tenantId) link(tenantId);
          }}
        />
      </GenericCard>
    );

  const { linkedTenantUserId: id, linkedTenantEmail } = tenant;
  const phones = [tenant.linkedTenantMobileNumber, tenant.linkedTenantHomeNumber];
  const open = () => new DataService(Tenant, loader).navigateToDetails({ id }, true);
  return (
    <GenericCard
      title={texts.linkedTenant.linkedTenant}
      rightBtn={
        <TouchableOpacity accessibilityRole="button" hitSlop={12} disabled={isBusy} onPress={unlink}>
          <Text style={{ color: Colors.governorBay }}>{strings.callsAndTextsLogs.linkLead.unLink}</Text>
        </TouchableOpacity>
      }
    >
      <KeyValueRow
        title={Name}
        viewValue={
          <TouchableOpacity accessibilityRole="link" disabled={!hasPage('TenantsDetails')} onPress={open}>
            <Text style={[cardStyles.value, { color: Colors.governorBay }]}>
              {[tenant.linkedTenantFirstName, tenant.linkedTenantLastName].filter(Boolean).join(' ')}
            </Text>
          </TouchableOpacity>
        }
      />
      <KeyValueRow title={email} value={linkedTenantEmail || Unknown} isEmail={!!linkedTenantEmail} />
      <KeyValueRow
        title={strings.common['Mobile/Home']}
        value={phones.map((phone) => formatPhoneNumber(phone || Unknown)).join(' / ')}
      />
      <KeyValueRow title={Work} value={formatPhoneNumber(tenant.linkedTenantWorkNumber || Unknown)} />
    </GenericCard>
  );
}
