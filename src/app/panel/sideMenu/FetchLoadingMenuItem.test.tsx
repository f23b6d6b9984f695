import { act, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { FetchLoadingMenuItem } from './FetchLoadingMenuItem';

test('the room of the loading row goes only when nobody sees the menu', async () => {
  jest.useFakeTimers();
  const show = (progress: number, isInSight: boolean) => (
    <PaperProvider>
      <FetchLoadingMenuItem progress={progress} isInSight={isInSight} />
    </PaperProvider>
  );
  const hasRoom = () => screen.queryByText('Loading data status', { includeHiddenElements: true }) !== null;
  const wait = () => act(async () => jest.advanceTimersByTime(10_000));

  await render(show(99, true));
  await screen.rerender(show(100, true));
  await wait();
  expect(hasRoom()).toBe(true);
  await screen.rerender(show(100, false));
  await wait();
  expect(hasRoom()).toBe(false);
});
