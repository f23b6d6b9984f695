import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { navigationRef } from './navigationRef';
import { useNow } from './useNow';

const Stack = createStackNavigator();
let draws = 0;

function Clock() {
  draws += 1;
  return <Text>{useNow(() => new Date().toTimeString().slice(0, 5))}</Text>;
}

test('what is told of the time stays right wherever somebody looks, and rests elsewhere', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 8) });
  const pass = (minutes: number) => act(async () => jest.advanceTimersByTime(minutes * 60_000));
  const turn = (state: 'background' | 'active') =>
    act(async () => {
      for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell(state as never);
    });
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Clock" component={Clock} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pass(5);
  screen.getByText('08:05');

  await act(async () => navigationRef.navigate('Other'));
  await pass(1);
  draws = 0;
  await pass(60);
  expect(draws).toBe(0);
  await act(async () => navigationRef.goBack());
  screen.getByText('09:06');

  await turn('background');
  draws = 0;
  await pass(600);
  expect(draws).toBe(0);
  await turn('active');
  screen.getByText('19:06');
});
