import { groupBy, unionBy } from 'es-toolkit';
import { matches } from '#/components/pickers/selectionRules';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';
import { RecipientListItem } from './RecipientListItem';
import { UserPickerDialog } from './UserPickerDialog';
import { UserPickerHeader } from './UserPickerHeader';
import type { UserPickerProps } from './UserPickerProps';
import { useUserPicker } from './useUserPicker';

interface Props extends UserPickerProps {
  /** Puts the users under headings, one for each value. */
  groupAttribute?: 'floorName' | 'unitName' | 'jobTitle';
  withUnitName?: boolean;
}

const idOf = ({ id }: IssueUser) => id;

/** Picks people for a new ticket, with check boxes. */
export function MultipleUserPickerModal({ groupAttribute, withUnitName, ...props }: Props) {
  const picker = useUserPicker(props, 'multipleUserPicker');
  const { users, picked, isPicked } = picker;
  const { select, tickets, reportTicket } = strings;
  const isByFloor = groupAttribute === 'floorName';

  const shown = users.filter(({ name, floorName }) =>
    matches(picker.search, name, isByFloor ? floorName : ''),
  );
  const titleOf = (value: string) => {
    if (!isByFloor) return value;
    return value ? `${reportTicket.row.floor}${value}` : tickets.create.unspecifiedFloor;
  };
  // An object lists whole numbers first, in their order.
  const groups = Object.entries(groupBy(shown, (user) => (groupAttribute && user[groupAttribute]) || ''));
  const sections = groups.map(([value, data]) => ({ title: groupAttribute && titleOf(value), data }));

  const isAllPicked = shown.length > 0 && shown.every(isPicked);
  const pickAll = () =>
    picker.setPicked(
      isAllPicked
        ? picked.filter(({ id }) => !shown.some((user) => user.id === id))
        : unionBy(picked, shown, idOf),
    );

  return (
    <UserPickerDialog
      visible={props.visible}
      title={props.title}
      titleAction={{ text: isAllPicked ? select.deSelectAll : select.selectAll, onPress: pickAll }}
      header={
        <UserPickerHeader
          search={picker.search}
          callBackHandler={(type, value) =>
            type === constants.callBackType.didSearchTextChanged && picker.setSearch(value as string)
          }
        />
      }
      sections={sections}
      isLoading={picker.isLoading}
      renderUser={(user, place) => (
        <RecipientListItem
          {...place}
          recipient={user}
          canAdd
          canRemove
          withCheckbox
          isChecked={isPicked(user)}
          withUnitName={withUnitName}
          callBackHandler={() => picker.toggle(user)}
        />
      )}
      onDismiss={picker.close}
      // Who was picked earlier stays picked as long as nobody is on offer.
      onConfirm={() => picker.confirm(users.length ? users.filter(isPicked) : picked)}
    />
  );
}
