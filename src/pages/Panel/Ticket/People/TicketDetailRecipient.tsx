import { delay } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { List } from '#/components/lists/List';
import { Colors } from '#/components/theme/Colors';
import { Spinner } from '#/components/theme/Spinner';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { userSelectors } from '#/frame/user';
import type { TicketType } from '../Issue';
import type { IssueUser } from '../IssueUser';
import { createUserPickerModal } from './createUserPickerModal';
import { HeaderButton } from './HeaderButton';
import { RecipientListItem } from './RecipientListItem';
import type { Side } from './useTicketPeople';
import { useTicketPeople } from './useTicketPeople';

/** The ticket, and the list that it was opened from. */
export interface RecipientsRoute {
  params: { id: number; type: TicketType };
}

const UserPicker = createUserPickerModal('SINGLE');

const userPages = { Manager: 'EmployeesDetails', Tenant: 'TenantsDetails' };

const openUser = ({ id, name, userType }: IssueUser) => {
  if (userType && userPages[userType]) NavigationManager.panel.push(userPages[userType], { id, name });
};

/** Shows and changes who is on one side of a ticket. */
export function TicketDetailRecipient({ route, side }: { route: RecipientsRoute; side: Side }) {
  const { id, type } = route.params;
  const { ticket, permissions, people, isSaving, change } = useTicketPeople(id, type, side);
  const user = useSelector(userSelectors.getCurrent);
  const [isAdding, setIsAdding] = useState(false);

  if (!ticket) return <Spinner style={{ flex: 1 }} />;

  const isForAssignees = side === 'assignees';
  const { canViewAssignees, canAddAssignees, canRemoveAssignees } = permissions;
  const { canViewRecipients, canAddRecipients, canRemoveRecipients } = permissions;
  if (!(isForAssignees ? canViewAssignees : canViewRecipients)) return null;
  const canAdd = isForAssignees ? canAddAssignees : canAddRecipients;
  // Somebody must stay to write to.
  const canRemove = isForAssignees ? canRemoveAssignees : canRemoveRecipients && people.length > 1;

  const addsEmployees = isForAssignees || ticket.recipientType === 'EmployeeRecipients';
  const { addEmployee, addTenant } = strings.ticketDetailRecipient.row;
  const title = addsEmployees ? addEmployee : addTenant;

  const remove = async (person: IssueUser) => {
    // The second of two quick taps would meet the next row.
    await delay(constants.waitingTime);
    change((list) => (isForAssignees || list.length > 1 ? list.filter((one) => one.id !== person.id) : list));
  };

  return (
    <View style={{ flex: 1 }}>
      <List
        data={people}
        keyExtractor={(person) => String(person.id)}
        extraData={[people.length, canRemove]}
        ListHeaderComponent={
          <View style={{ minHeight: 20 }}>
            {canAdd ? (
              <HeaderButton
                title={title}
                color={addsEmployees ? Colors.governorBay : Colors.mountainMeadowOne}
                isSaving={isSaving}
                onPress={() => setIsAdding(true)}
              />
            ) : (
              isSaving && <Spinner size={16} />
            )}
          </View>
        }
        renderItem={({ item, index }) => (
          <View style={{ marginHorizontal: 10 }}>
            <RecipientListItem
              recipient={item}
              isFirst={index === 0}
              isLast={index === people.length - 1}
              canRemove={canRemove}
              userType={isForAssignees ? 'Manager' : 'Tenant'}
              canShowDetails={UserModel.isManager(user.type)}
              permissions={permissions}
              recipientClicked={openUser}
              callBackHandler={(_, person) => remove(person)}
            />
          </View>
        )}
      />
      <UserPicker
        visible={isAdding}
        title={title}
        type={isForAssignees ? 'ISSUE_ASSIGNEES' : 'ISSUE_RECIPIENTS'}
        data={{ ticketId: id, recipientType: ticket.recipientType! }}
        filterUsers={people}
        callBackHandler={(kind, picked: IssueUser[]) => {
          if (kind === constants.callBackType.didCloseDialog) setIsAdding(false);
          else change((list) => [...list, ...picked]);
        }}
      />
    </View>
  );
}
