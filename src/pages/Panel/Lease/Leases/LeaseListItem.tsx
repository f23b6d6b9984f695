import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { Colors } from '#/components/theme/Colors';
import { getTimeRange, toAmount } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { LeaseRow } from '../Lease';
import { Lease } from '../Lease';

type Props = ListRowProps<LeaseRow> & { onOpen?: (lease: LeaseRow) => void };

export function LeaseListItem({ item: lease, isUnavailable, onOpen }: Props) {
  const labels = strings.leases.row;
  const { subStatus, tenants, buildings, units, parkings, storages, hopemBalance } = lease;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={lease.name}
      callBackHandler={onOpen && (() => onOpen(lease))}
      rows={
        <>
          <KeyValueRow title={labels.status} value={Lease.textForStatus(lease.status)} />
          {!!subStatus && <KeyValueRow title={labels.subStatus} value={Lease.subTextForStatus(subStatus)} />}
          {tenants.length > 0 && <KeyValueRow title={labels.tenants} value={tenants.join(', ')} />}
          <KeyValueRow title={labels.period} value={getTimeRange(lease.start, lease.end)} />
          {buildings.length > 0 && <KeyValueRow title={labels.buildings} value={buildings.join(', ')} />}
          {[...units, ...parkings, ...storages].length > 0 && (
            <SpacesRow units={units} parking={parkings} storages={storages} />
          )}
          {!!hopemBalance && (
            <KeyValueRow
              title={labels.leaseBalance}
              value={toAmount(hopemBalance)}
              valueColor={hopemBalance < 0 ? Colors.red : undefined}
            />
          )}
        </>
      }
    />
  );
}
