/*
 * Pulls a scroll view down by calling its refresh handler directly, holds the answer back to see
 * the ring turn, then answers with a failure and looks for its text.
 */
import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView, Text } from 'react-native';
import { LoaderProvider, useLoader } from '#/frame/loader';
import { PullToRefresh } from './PullToRefresh';

const Told = () => <Text>{useLoader().text}</Text>;

test('the ring turns until the answer is there, and a failure is told', async () => {
  jest.useFakeTimers();
  let answer!: (failure: string | null) => void;
  // Hands the resolver out, so the test decides when the reload ends.
  const reload = () => new Promise<string | null>((resolve) => (answer = resolve));
  render(
    <LoaderProvider>
      <ScrollView refreshControl={<PullToRefresh reload={reload} />} />
      <Told />
    </LoaderProvider>,
  );
  // Looked up anew each time, since every render passes new props.
  const ring = () => screen.UNSAFE_getByType(RefreshControl).props;
  expect(ring().refreshing).toBe(false);
  act(() => void ring().onRefresh());
  expect(ring().refreshing).toBe(true);
  await act(async () => answer('No connection'));
  act(() => jest.runAllTimers());
  expect(ring().refreshing).toBe(false);
  expect(screen.getByText('No connection')).toBeTruthy();
});
