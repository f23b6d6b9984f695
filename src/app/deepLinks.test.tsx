import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { config } from '#/core/config';
import { globalActions, globalSelectors } from '#/frame/globalSlice';
import { navigationRef } from '#/frame/navigationRef';
import * as links from '#/platform/links';
import { getRouterName, useDeepLinks } from './deepLinks';
import { rootReducer } from './rootReducer';

test.each([
  ['communications/issues/123', 'TicketsChat', '123'],
  ['t/tickets/chat/45', 'TicketsChat', '45'],
  ['t/insurance/thankyou?lang=fr&blid=ab-12', 'TenantInsuranceDetail', 'ab-12'],
  ['t/tickets/chat/45/', null, null],
  ['t/tickets/chat/45x', null, null],
  ['t/insurance/thankyou?lang=fr', null, null],
  ['t/insurance/thankyou?blid=1&blid=2', null, null],
  ['t/insurance/thankyou?blid=..%2Fusers', null, null],
  ['leases/45', null, null],
])('a link to %s opens %s', (path, routeName, id) => {
  expect(getRouterName(config.REACT_APP_WEB_URL + path)).toEqual(
    routeName && { routeName, parameters: { id } },
  );
});

const Stack = createStackNavigator();
const Page = () => null;

function App() {
  const openWaitingLink = useDeepLinks();
  return (
    <NavigationContainer
      key={useSelector(globalSelectors.getState)}
      ref={navigationRef}
      onReady={openWaitingLink}
      onUnhandledAction={() => {}}
    >
      <Stack.Navigator>
        <Stack.Screen name="First" component={Page} />
        <Stack.Screen name="TicketsChat" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

test('a link opens at once in a panel; on the login screen it waits for one, also after a logout', async () => {
  let open = (_url: string) => {};
  jest.spyOn(links, 'subscribeToLinks').mockImplementation((listener) => {
    open = listener;
    return () => {};
  });
  const store = configureStore({ reducer: rootReducer });
  const shown = () => navigationRef.getCurrentRoute();
  const go = (state: 'LOGIN' | 'PANEL_TENANT') =>
    act(async () => store.dispatch(globalActions.setState(state)));
  await render(<App />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

  await go('PANEL_TENANT');
  await act(async () => open(`${config.REACT_APP_WEB_URL}t/tickets/chat/1`));
  expect(shown()).toMatchObject({ name: 'TicketsChat', params: { id: '1', isFromDeepLink: true } });

  await go('LOGIN');
  await act(async () => open(`${config.REACT_APP_WEB_URL}t/tickets/chat/2`));
  expect(shown()).toMatchObject({ name: 'First' });

  await go('PANEL_TENANT');
  await waitFor(() => expect(shown()).toMatchObject({ name: 'TicketsChat', params: { id: '2' } }));
});
