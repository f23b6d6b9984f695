import { matches } from '#/components/pickers/selectionRules';
import { constants } from '#/core/constants';
import type { IssueUser } from '../IssueUser';
import { RecipientListItem } from './RecipientListItem';
import { UserPickerDialog } from './UserPickerDialog';
import { UserPickerHeader } from './UserPickerHeader';
import type { UserPickerProps } from './UserPickerProps';
import { useUserPicker } from './useUserPicker';

interface Props extends UserPickerProps {
  /** Not offered: the people who are on the ticket already. */
  filterUsers?: IssueUser[];
}

const { didSearchTextChanged, didUserRemoved } = constants.callBackType;

/** Picks people to add to a ticket, with a button each. */
export function UserPickerModal({ filterUsers = [], ...props }: Props) {
  const picker = useUserPicker(props, 'userPicker');
  const { users, picked, isPicked, toggle } = picker;
  const shown = users.filter(
    ({ id, name }) => !filterUsers.some((user) => user.id === id) && matches(picker.search, name ?? ''),
  );

  return (
    <UserPickerDialog
      visible={props.visible}
      title={props.title}
      header={
        <UserPickerHeader
          search={picker.search}
          users={picked}
          callBackHandler={(type, value) => {
            if (type === didSearchTextChanged) picker.setSearch(value as string);
            if (type === didUserRemoved) toggle(value as IssueUser);
          }}
        />
      }
      sections={shown.length ? [{ data: shown }] : []}
      isLoading={picker.isLoading}
      renderUser={(user, place) => (
        <RecipientListItem
          {...place}
          recipient={user}
          canAdd={!isPicked(user)}
          canRemove={isPicked(user)}
          callBackHandler={() => toggle(user)}
        />
      )}
      onDismiss={picker.close}
      onConfirm={() => {
        picker.confirm(picked);
        picker.close();
      }}
    />
  );
}
