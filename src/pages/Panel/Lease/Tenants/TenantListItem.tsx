import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { getText, strings } from '#/core/texts/strings';
import type { TenantRow } from '../Tenant';

type Props = ListRowProps<TenantRow> & {
  /** Without it the phone numbers stay away. */
  hasPersonalInfo: boolean;
  onOpen?: (tenant: TenantRow) => void;
};

export function TenantListItem({ item: tenant, isUnavailable, hasPersonalInfo, onOpen }: Props) {
  const labels = strings.tenants.row;
  const { homePhone, mobilePhone } = strings.tenantDetail.generalInfo;
  const { homeNumber, mobileNumber, leaseStatus, buildings, units, parkings, storages } = tenant;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={tenant.name}
      rightItem={
        <StateTag
          label={labels.leaseStatus}
          state={leaseStatus}
          text={getText(`enums.lease-status-${leaseStatus}`)}
        />
      }
      callBackHandler={onOpen && (() => onOpen(tenant))}
      rows={
        <>
          {hasPersonalInfo && (
            <>
              <KeyValueRow title={homePhone} value={homeNumber} isPhone />
              <KeyValueRow title={mobilePhone} value={mobileNumber} isPhone />
            </>
          )}
          <KeyValueRow
            title={labels.isSignedUp}
            value={tenant.isAcceptTermsOfService ? labels.yes : labels.no}
          />
          <KeyValueRow isPlain title={labels.buildings} value={buildings.join(', ')} />
          <SpacesRow units={units} parking={parkings} storages={storages} />
        </>
      }
    />
  );
}
