import { useState } from 'react';
import { View } from 'react-native';
import { Button } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { useTap } from '#/components/buttons/useTap';
import { List } from '#/components/lists/List';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import type { TicketType } from '../Issue';
import type { IssueUser } from '../IssueUser';
import { TicketService } from '../TicketService';
import { useTicket } from '../useTicket';
import { PersonButton } from './PersonButton';
import { PersonRow } from './PersonRow';
import { UserPicker } from './UserPicker';
import { userPageOf } from './userPage';

/** The ticket, and the list that it was opened from. */
export interface RecipientsRoute {
  params: { id: number; type: TicketType };
}

/** Shows and changes who is on one side of a ticket. */
export function RecipientsEditor({
  route,
  side,
}: {
  route: RecipientsRoute;
  side: 'recipients' | 'assignees';
}) {
  const { id, type } = route.params;
  const record = useTicket(id, type);
  const user = useSelector(userSelectors.getCurrent);
  const { submit } = useSubmit();
  const loader = useLoader();
  const [isAdding, setIsAdding] = useState(false);

  const isForAssignees = side === 'assignees';
  const save = isForAssignees ? TicketService.updateAssignees : TicketService.updateRecipients;
  const people = record.data?.[side] ?? [];
  const change = (list: IssueUser[]) => submit(() => save(id, people, list));
  // The second of two quick taps would meet the next row.
  const remove = useTap((person: IssueUser) => change(people.filter((one) => one.id !== person.id)));

  const { data: ticket, permissions = {} } = record;
  if (!ticket) return <NotLoaded {...record} />;

  const { canViewAssignees, canAddAssignees, canRemoveAssignees } = permissions;
  const { canViewRecipients, canAddRecipients, canRemoveRecipients } = permissions;
  if (!(isForAssignees ? canViewAssignees : canViewRecipients)) return null;
  const canAdd = isForAssignees ? canAddAssignees : canAddRecipients;
  // Somebody must stay to write to.
  const canRemove = isForAssignees ? canRemoveAssignees : canRemoveRecipients && people.length > 1;
  const canSeePhones = isForAssignees
    ? permissions.canViewEmployeePersonalinfo
    : permissions.canViewTenantPersonalInfo;

  const addsEmployees = isForAssignees || ticket.recipientType === 'EmployeeRecipients';
  const { addEmployee, addTenant } = strings.ticketDetailRecipient.row;
  const title = addsEmployees ? addEmployee : addTenant;
  const color = addsEmployees ? Colors.governorBay : Colors.mountainMeadowOne;

  return (
    <View style={{ flex: 1 }}>
      <List
        data={people}
        keyExtractor={(person) => String(person.id)}
        extraData={[people.length, canRemove]}
        ListHeaderComponent={
          <View style={{ minHeight: 20 }}>
            {canAdd && (
              <Button
                mode="outlined"
                icon="plus"
                uppercase={false}
                textColor={color}
                onPress={() => setIsAdding(true)}
                style={{ margin: 10, borderColor: color, backgroundColor: 'white' }}
                labelStyle={{ fontSize: 16, letterSpacing: 0 }}
              >
                {title}
              </Button>
            )}
          </View>
        }
        renderItem={({ item: person, index }) => (
          <View style={{ marginHorizontal: 10 }}>
            <PersonRow
              person={person}
              isFirst={index === 0}
              isLast={index === people.length - 1}
              details={
                isForAssignees ? [person.jobTitle ?? person.employeeJobTitle] : person.tenantUnitAddresses
              }
              withPhones={UserModel.isManager(user.type) && canSeePhones}
              onPress={userPageOf(person, loader)}
            >
              {canRemove && <PersonButton person={person} isRemoving onPress={() => remove(person)} />}
            </PersonRow>
          </View>
        )}
      />
      {isAdding && (
        <UserPicker
          title={title}
          type={isForAssignees ? 'ISSUE_ASSIGNEES' : 'ISSUE_RECIPIENTS'}
          data={{ ticketId: id, recipientType: ticket.recipientType! }}
          filterUsers={people}
          onDismiss={() => setIsAdding(false)}
          onPicked={(picked) => {
            setIsAdding(false);
            if (picked.length) change([...people, ...picked]);
          }}
        />
      )}
    </View>
  );
}
