import { InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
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
      rightItem={
        <StateTag label={labels.status} state={lease.status} text={Lease.textForStatus(lease.status)} />
      }
      callBackHandler={onOpen && (() => onOpen(lease))}
      rows={
        <>
          <KeyValueRow
            isPlain={subStatus !== 'None'}
            title={labels.subStatus}
            value={subStatus && Lease.subTextForStatus(subStatus)}
          />
          <KeyValueRow isPlain title={labels.tenants} value={tenants.join(', ')} />
          <InRow value="whole">
            <KeyValueRow isPlain title={labels.period} value={getTimeRange(lease.start, lease.end)} />
          </InRow>
          <KeyValueRow isPlain title={labels.buildings} value={buildings.join(', ')} />
          <SpacesRow units={units} parking={parkings} storages={storages} />
          {!!hopemBalance && (
            <KeyValueRow
              isAmount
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
