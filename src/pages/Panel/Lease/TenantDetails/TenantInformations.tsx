import { Fragment } from 'react';
import { useTap } from '#/components/buttons/useTap';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { NotesCard } from '#/components/documents/NotesCard';
import { Separator } from '#/components/labels/Separator';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import type { EmergencyContact, TenantJson, TenantPermissions } from '../Tenant';
import { Tenant } from '../Tenant';

/** Who a tenant is, with the ways to edit that and the note. */
export default function TenantInformations({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const record = useRecord<TenantJson, TenantPermissions>(new DataService(Tenant), id);
  const edit = useTap(() => NavigationManager.panel.push('EditTenantInformation', { id }));
  const { data: tenant, permissions } = record;
  if (!tenant) return <NotLoaded {...record} />;

  const { generalInfo, permissions: status, carDetails, notes } = strings.tenantDetail;
  const canEdit = permissions?.canEditTenant;
  const contacts = tenant.emergencyContacts ?? [];
  return (
    <CardColumn>
      <Card
        title={generalInfo.title}
        data={Tenant.getGeneralInfoCard(tenant)}
        moreIcon="pencil"
        onMoreClick={canEdit ? edit : undefined}
      />
      <Card title={status.title} data={Tenant.getPermissionsAndStatusCard(tenant)} />
      <Card title={carDetails.title} data={Tenant.getCarDetailsCard(tenant)} />
      {contacts.length > 0 && (
        <GenericCard title={generalInfo.emergencyContacts}>
          {contacts.map((contact, index) => (
            <Fragment key={index}>
              {index > 0 && <Separator />}
              <CardData data={contactRows(contact)} />
            </Fragment>
          ))}
        </GenericCard>
      )}
      <NotesCard
        sourceType="TENANT"
        sourceId={id}
        title={notes.title}
        text={tenant.comments}
        canEdit={canEdit}
      />
    </CardColumn>
  );
}

function contactRows({ firstName, lastName, phoneNumber, email, relationship }: EmergencyContact) {
  const labels = strings.common;
  return KeyValueCard.rows([
    [labels.firstName, firstName],
    [labels.lastName, lastName],
    [labels.PhoneNumber, phoneNumber, 'phone'],
    [labels.email, email, 'email'],
    [labels.Relationship, relationship],
  ]);
}
