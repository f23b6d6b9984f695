/*
 * Shows one tenant of a lease as a list row, with the tenant type as a tag and the date added,
 * age, phone and e-mail below. The parent decides from the lease's permissions whether the
 * personal lines show and whether a tap opens the tenant.
 */
import { CardData } from '#/components/cards/CardData';
import { Tag } from '#/components/labels/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { LeaseTenant } from '../Lease';
import { Tenant } from '../Tenant';

type Props = {
  tenant: LeaseTenant;
  isLast: boolean;
  /** Without it age, phone and e-mail stay away. */
  hasPersonalInfo: boolean;
  /**
   * Left out when the tenant's details may not be opened; the row then gets no tap handler.
   */
  onOpen?: (tenant: LeaseTenant) => void;
};

export function TenantListItem({ tenant, isLast, hasPersonalInfo, onOpen }: Props) {
  const labels = strings.leaseDetails.tenants;
  const { addedOn, age, phone, email } = tenant;
  // Without `hasPersonalInfo` the personal values become `false` before they reach the card. An
  // age of 0 counts as unknown.
  const rows = KeyValueCard.rows([
    [labels.addedOn, toDateDisplayFormat(addedOn)],
    [labels.age, hasPersonalInfo && !!age && `${age} ${labels.years}`],
    [labels.phone, hasPersonalInfo && phone, 'phone'],
    [labels.email, hasPersonalInfo && email, 'email'],
  ]);
  return (
    <ListItem
      withoutMargin
      isLast={isLast}
      title={tenant.name}
      rightItem={<Tag label={labels.type} text={Tenant.toLocalizedTenantType(tenant)} />}
      callBackHandler={onOpen && (() => onOpen(tenant))}
      rows={<CardData data={rows} />}
    />
  );
}
