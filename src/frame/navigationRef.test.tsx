import { createDrawerNavigator } from '@react-navigation/drawer';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { NavigationManager } from './NavigationManager';
import { closePage, navigationRef, setPanelPages } from './navigationRef';

const Stack = createStackNavigator();
const Drawer = createDrawerNavigator();
const Tab = createMaterialTopTabNavigator();

const Page = () => null;
const Space = () => (
  <Tab.Navigator>
    <Tab.Screen name="Units" component={Page} />
    <Tab.Screen name="Parkings" component={Page} />
  </Tab.Navigator>
);
const Home = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Buildings" component={Page} />
    <Drawer.Screen name="Space" component={Space} />
  </Drawer.Navigator>
);

const { panel } = NavigationManager;
const pages = () => navigationRef.getRootState()!.routes.map(({ name, params }) => ({ name, params }));
const go = (move: () => void) => act(async () => move());

beforeEach(async () => {
  const holders: Record<string, string[]> = { Parkings: ['Home', 'Space'], Buildings: ['Home'] };
  setPanelPages({ holdersOf: (name) => holders[name], tabsOf: () => [] });
  await render(
    <NavigationContainer ref={navigationRef} onUnhandledAction={() => {}}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Inquiry" component={Page} />
        <Stack.Screen name="Unit" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a page keeps its record while another one lies above it', async () => {
  await go(() => panel.push('Inquiry', { id: 10 }));
  await go(() => panel.push('Unit', { id: 5 }));
  await go(() => panel.push('NoSuchPage', { id: 7 }));
  expect(pages().slice(1)).toEqual([
    { name: 'Inquiry', params: { id: 10 } },
    { name: 'Unit', params: { id: 5 } },
  ]);
  await go(() => panel.goBack());
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Inquiry', params: { id: 10 } });
});

test('going to a tab opens it inside its drawer page, from anywhere', async () => {
  await go(() => panel.push('Unit', { id: 5 }));
  await go(() => panel.goTo('Parkings', { filter: 'free' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Parkings', params: { filter: 'free' } });
  expect(pages()).toHaveLength(1);
  await go(() => panel.goTo('Buildings'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Buildings' });
});

test('the drawer closes before a page opens', async () => {
  const isOpen = () => JSON.stringify(navigationRef.getRootState()).includes('"status":"open"');
  await go(NavigationManager.openDrawer);
  // It tells that it opens with its first frame.
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(isOpen()).toBe(true);
  await go(() => panel.push('Unit', { id: 5 }));
  expect(isOpen()).toBe(false);
});

test('the app closes a page wherever it lies', async () => {
  await go(() => panel.push('Inquiry', { id: 10 }));
  const form = navigationRef.getCurrentRoute()!.key;
  await go(() => panel.push('Unit', { id: 5 }));
  await go(() => closePage(form));
  await go(() => closePage(form));
  expect(pages().slice(1)).toEqual([{ name: 'Unit', params: { id: 5 } }]);
});
