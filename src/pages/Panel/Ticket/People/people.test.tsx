import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { delay } from 'es-toolkit';
import type { ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { startSession, storeLogin } from '#/network/credentials';
import { actionQueue } from '#/network/offlineQueue';
import * as connection from '#/platform/connection';
import { createToken } from '../../../../../sample-server/session';
import { connectSample } from '../../../../../test/sampleServer';
import type { IssueUser } from '../IssueUser';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { ticketDetailReducer } from '../ticketDetailSlice';
import { userPickerActions, userPickerReducer } from '../userPickerSlice';
import { MultipleUserPickerModal } from './MultipleUserPickerModal';
import { useTicketPeople } from './useTicketPeople';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => false }),
}));

const store = configureStore({
  reducer: {
    panel: combineReducers({ ticketDetail: ticketDetailReducer, userPicker: userPickerReducer }),
  },
});
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <PaperProvider>{children}</PaperProvider>
  </Provider>
);
const answer: (path: string) => unknown = () => {};
connectSample((method, path) => method === 'PUT' && answer(path));

const names = (people: { name: string }[] = []) => people.map(({ name }) => name);
const person = (id: number, name: string, floorName = '1') => ({ id, name, floorName }) as IssueUser;

beforeAll(async () => {
  const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  jest
    .spyOn(connection, 'getConnection')
    .mockResolvedValue({ isConnected: true, isInternetReachable: true, isWiFi: true });
  await actionQueue.init(store.dispatch);
});

test('changes made before the first one is saved add up, and a refused one is taken back', async () => {
  const { result } = await renderHook(() => useTicketPeople(402, 'OPEN', 'recipients'), { wrapper });
  const settled = async () => {
    do await act(() => delay(20));
    while (!result.current.ticket || result.current.isSaving);
  };
  await settled();
  const before = names(result.current.people);
  const [anna, ben] = (await TicketService.fetchPossibleRecipients(402, 'TenantRecipients')).filter(
    ({ name }) => !before.includes(name),
  );

  await act(async () => {
    result.current.change((list) => [...list, anna!]);
    result.current.change((list) => [...list, ben!]);
  });
  const all = [...before, anna!.name, ben!.name];
  expect(names(result.current.people)).toEqual(all);
  await settled();
  expect(names(result.current.people)).toEqual(all);
  expect(names((await TicketService.fetchTicketDetails(402)).data?.recipients)).toEqual(all);

  // The server refuses somebody it does not know.
  await act(async () => result.current.change((list) => [...list, person(1, 'Nobody')]));
  await settled();
  expect(names(result.current.people)).toEqual(all);
  expect(names((await new DataService(Ticket('OPEN')).getDetails(402)).data.recipients)).toEqual(all);
});

test('the picker keeps earlier picks until the list is there, and selects all that the search shows', async () => {
  jest.useFakeTimers();
  const onPicked = jest.fn();
  await render(
    <MultipleUserPickerModal
      visible
      title="People"
      type="CREATE_ISSUE_RECIPIENTS"
      data={{ buildingId: 1, recipientType: 'TenantRecipients' }}
      existingUsers={[person(3, 'Zoe')]}
      callBackHandler={onPicked}
    />,
    { wrapper },
  );
  await fireEvent.press(screen.getByText('Confirm'));
  expect(onPicked).toHaveBeenLastCalledWith('didUsersSelected', [person(3, 'Zoe')]);

  const people = [person(1, 'Marc'), person(2, 'Emma'), person(3, 'Zoe'), person(4, 'Paul')];
  await act(async () => store.dispatch(userPickerActions.setList(people)));
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'mA');
  await fireEvent.press(screen.getByText('Select All'));
  await fireEvent.press(screen.getByText('Confirm'));
  expect(names(onPicked.mock.lastCall[1])).toEqual(['Marc', 'Emma', 'Zoe']);
});
