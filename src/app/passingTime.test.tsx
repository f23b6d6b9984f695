import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { BalanceBoard } from '#/pages/Panel/Accounting/Balances/BalanceBoard';
import type { ShowingRow } from '#/pages/Panel/Inquiry/Showing';
import { ShowingListItem } from '#/pages/Panel/Inquiry/Showings/ShowingListItem';
import { TicketCard } from '#/pages/Panel/TenantHome/Home/TicketCard';
import { store } from './store';

jest.mock('#/pages/Panel/Accounting/useFigures', () => ({ useFigures: () => ({}) }));

const row = { isFirst: true, isLast: true, isUnavailable: false, onOpen() {} };
const visit = { showingStartTime: '2026-04-01T01:00' } as ShowingRow;
const ticket = { id: 1, status: 'Open', activity: 'AwaitingReply', lastUpdated: '2026-03-31T19:50' };

test.each<[string, string, () => ReactElement]>([
  ['in 5 hours', 'in 10 mins', () => <ShowingListItem {...row} item={visit} />],
  ['10 minutes ago', '5 hours ago', () => <TicketCard ticket={ticket} />],
  ['March 2026', 'April 2026', () => <BalanceBoard />],
])('"%s" becomes "%s" on a page that is left open', async (now, later, draw) => {
  jest.useFakeTimers({ now: new Date('2026-03-31T20:00') });
  await render(
    <GestureHandlerRootView>
      <Provider store={store}>
        <PaperProvider>{draw()}</PaperProvider>
      </Provider>
    </GestureHandlerRootView>,
  );
  screen.getByText(now);
  await act(async () => jest.advanceTimersByTime(290 * 60_000));
  screen.getByText(later);
});
