import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import type { IssueUser } from '../IssueUser';
import { TicketService } from '../TicketService';
import { MultipleUserPicker } from './MultipleUserPicker';
import { UserPicker } from './UserPicker';

const store = configureStore({ reducer: () => ({ global: { connectivity: { isConnected: true } } }) });
const person = (id: number, name: string, floorName = '1'): IssueUser => ({ id, name, floorName });

test('the picker keeps earlier picks until the list is there, and selects all that the search shows', async () => {
  jest.useFakeTimers();
  let answer = (_people: IssueUser[]) => {};
  jest
    .spyOn(TicketService, 'fetchPossibleRecipientsForCreate')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const onPicked = jest.fn();
  await render(
    <Provider store={store}>
      <PaperProvider>
        <MultipleUserPicker
          title="People"
          type="CREATE_ISSUE_RECIPIENTS"
          data={{ buildingId: 1, recipientType: 'TenantRecipients' }}
          isByFloor
          existingUsers={[person(3, 'Zoe')]}
          onPicked={onPicked}
          onDismiss={() => {}}
        />
      </PaperProvider>
    </Provider>,
  );
  await fireEvent.press(screen.getByText('Confirm'));
  expect(onPicked).toHaveBeenLastCalledWith([person(3, 'Zoe')]);

  const people = [person(1, 'Marc'), person(2, 'Emma'), person(3, 'Zoe'), person(4, 'Paul')];
  await act(async () => answer(people));
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'mA');
  await fireEvent.press(screen.getByText('Select All'));
  await fireEvent.press(screen.getByText('Confirm'));
  expect(onPicked.mock.lastCall[0].map(({ name }: IssueUser) => name)).toEqual(['Marc', 'Emma', 'Zoe']);
});

test('a double tap on "Add" adds that person and no other', async () => {
  const people = [person(1, 'Marc'), person(2, 'Emma')];
  jest.spyOn(TicketService, 'fetchPossibleRecipients').mockResolvedValue(people);
  const onPicked = jest.fn();
  render(
    <Provider store={store}>
      <PaperProvider>
        <UserPicker
          title="People"
          type="ISSUE_RECIPIENTS"
          data={{ ticketId: 1, recipientType: 'TenantRecipients' }}
          filterUsers={[]}
          onPicked={onPicked}
          onDismiss={() => {}}
        />
      </PaperProvider>
    </Provider>,
  );
  await act(async () => {});
  fireEvent.press(screen.getByLabelText('Add Marc'));
  fireEvent.press(screen.getAllByLabelText('Remove Marc').at(-1)!);
  fireEvent.press(screen.getByText('Confirm'));
  expect(onPicked).toHaveBeenCalledWith([people[0]]);
});
