import { View } from 'react-native';
import { Chip } from 'react-native-paper';
import { SearchBar } from '#/components/pickers/SearchBar';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';

type Props = {
  search: string;
  /** One chip each. */
  users?: IssueUser[];
  callBackHandler: (
    ...notice:
      | [type: 'didSearchTextChanged' | 'didSearchSubmitted', text: string]
      | [type: 'didUserRemoved', user: IssueUser]
  ) => void;
};

/** The search above the users on offer, and who is picked so far. */
export function UserPickerHeader({ search, users = [], callBackHandler }: Props) {
  return (
    <View>
      <SearchBar search={search} callBackHandler={callBackHandler} />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: users.length ? 10 : 0 }}>
        {users.map((user) => (
          <Chip
            key={user.id}
            icon="account"
            closeIconAccessibilityLabel={`${strings.ticketDetailRecipient.row.remove} ${user.name}`}
            onClose={() => callBackHandler(constants.callBackType.didUserRemoved, user)}
          >
            {user.name}
          </Chip>
        ))}
      </View>
    </View>
  );
}
