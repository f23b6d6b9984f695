import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';
import { DotValue } from '../DotValue';
import type { TenantRow } from '../Tenant';

const statusColors: Record<string, string> = {
  Active: Colors.green,
  Upcoming: Colors.ceruleanBlue,
  Expired: Colors.error,
  Cancelled: Colors.grey,
  None: Colors.grey,
};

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
      callBackHandler={onOpen && (() => onOpen(tenant))}
      rows={
        <>
          {hasPersonalInfo && !!homeNumber && <KeyValueRow title={homePhone} value={homeNumber} isPhone />}
          {hasPersonalInfo && !!mobileNumber && (
            <KeyValueRow title={mobilePhone} value={mobileNumber} isPhone />
          )}
          <KeyValueRow
            title={labels.leaseStatus}
            viewValue={
              <DotValue
                color={statusColors[leaseStatus ?? '']}
                text={getText(`enums.lease-status-${leaseStatus}`)}
              />
            }
          />
          <KeyValueRow
            title={labels.isSignedUp}
            value={tenant.isAcceptTermsOfService ? labels.yes : labels.no}
          />
          {buildings.length > 0 && <KeyValueRow title={labels.buildings} value={buildings.join(', ')} />}
          {[...units, ...parkings, ...storages].length > 0 && (
            <SpacesRow units={units} parking={parkings} storages={storages} />
          )}
        </>
      }
    />
  );
}
