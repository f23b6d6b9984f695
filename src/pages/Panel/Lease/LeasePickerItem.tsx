/*
 * Shows one lease as a row of the picker, with its status tag, tenants and spaces. A tap passes an
 * id and a name to `onPick`, through which the modal reports the choice and closes.
 */
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { strings } from '#/core/texts/strings';
import type { LeaseRow } from './Lease';
import { Lease } from './Lease';

type Props = Pick<ListRowProps<LeaseRow>, 'item' | 'isFirst' | 'isLast'> & {
  /**
   * The argument is the second one of `ListItem`'s callback, cast to this shape. The compiler
   * doesn't check that it holds both fields.
   */
  onPick: (lease: { id: number; name: string }) => void;
};

export function LeasePickerItem({ item: lease, isFirst, isLast, onPick }: Props) {
  // The three space lists are spread together to see if there is any space; a lease with buildings
  // alone gets no spaces line.
  const { id, name, status, tenants, buildings, units, parkings, storages } = lease;
  return (
    <ListItem
      withoutMargin
      isFirst={isFirst}
      isLast={isLast}
      title={name}
      rightItem={
        <StateTag label={strings.leases.row.status} state={status} text={Lease.textForStatus(status)} />
      }
      itemId={id}
      callBackHandler={(_, row) => onPick(row as { id: number; name: string })}
      rows={
        <>
          <KeyValueRow isPlain title={strings.leases.row.tenants} value={tenants.join(', ')} />
          {[...units, ...parkings, ...storages].length > 0 && (
            <SpacesRow buildings={buildings} units={units} parking={parkings} storages={storages} />
          )}
        </>
      }
    />
  );
}
