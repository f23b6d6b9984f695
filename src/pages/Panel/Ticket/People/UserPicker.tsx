import { ScrollView } from 'react-native';
import { Chip } from 'react-native-paper';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';
import { PeopleDialog } from './PeopleDialog';
import { PersonButton } from './PersonButton';
import { PersonRow } from './PersonRow';
import type { UserPickerProps } from './useUserPicker';
import { useUserPicker } from './useUserPicker';

/** Picks people to add to a ticket, with a button each. `filterUsers` are on the ticket already. */
export function UserPicker({ filterUsers, ...props }: UserPickerProps & { filterUsers: IssueUser[] }) {
  const picker = useUserPicker(props);
  const { users = [], search, picked, isPicked, toggle } = picker;
  const shown = users.filter(
    ({ id, name }) => !filterUsers.some((user) => user.id === id) && matches(search, name ?? ''),
  );

  return (
    <PeopleDialog
      picker={picker}
      title={props.title}
      sections={shown.length ? [{ data: shown }] : []}
      renderUser={(user, place) => (
        <PersonRow {...place} person={user} onPress={() => toggle(user)}>
          <PersonButton person={user} isRemoving={isPicked(user)} onPress={() => toggle(user)} />
        </PersonRow>
      )}
      onDismiss={props.onDismiss}
      onConfirm={() => props.onPicked(picked)}
    >
      {/* As high with nobody in it: the rows below stay under the finger. The latest comes first, in sight. */}
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 6 }}
        style={{ height: 34, marginBottom: 10 }}
      >
        {picked.toReversed().map((user) => (
          <Chip
            key={user.id}
            icon="account"
            closeIconAccessibilityLabel={`${strings.ticketDetailRecipient.row.remove} ${user.name}`}
            onClose={() => toggle(user)}
          >
            {user.name}
          </Chip>
        ))}
      </ScrollView>
    </PeopleDialog>
  );
}
