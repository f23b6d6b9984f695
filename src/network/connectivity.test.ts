import type { Connection } from '#/platform/connection';
import { ConnectivityManager } from './connectivity';
import { actionQueue } from './offlineQueue';

let mockState: Connection;
const mockListeners = new Set<(connection: Connection) => void>();
jest.mock('#/platform/connection', () => ({
  getConnection: async () => mockState,
  subscribeToConnection: (listener: (connection: Connection) => void) => {
    mockListeners.add(listener);
    listener(mockState);
    return () => mockListeners.delete(listener);
  },
}));
jest.mock('./offlineQueue', () => ({ actionQueue: { start: jest.fn(), stop: jest.fn() } }));

const report = (isConnected: boolean | null, isInternetReachable: boolean | null) => {
  mockState = { isConnected, isInternetReachable, isWiFi: true };
  for (const listener of [...mockListeners]) listener(mockState);
};

beforeEach(() => jest.useFakeTimers());

test('a start does not count as offline while the platform is still finding out', async () => {
  report(true, null);
  const told: boolean[] = [];
  const ready = ConnectivityManager.subscribe(((action: any) =>
    told.push(action.payload.isConnected)) as never);
  await jest.advanceTimersByTimeAsync(1900);
  expect(told).toEqual([]);
  report(true, true);
  await ready;
  expect(new Set(told)).toEqual(new Set([true]));
  expect(actionQueue.start).toHaveBeenCalled();
  expect(actionQueue.stop).not.toHaveBeenCalled();

  report(false, false);
  expect(told.at(-1)).toBe(false);
  expect(actionQueue.stop).toHaveBeenCalled();
});

test('a platform that never finds out counts as offline after two seconds', async () => {
  report(true, null);
  const answer = ConnectivityManager.isServerReachable();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await answer).toBe(false);
});
