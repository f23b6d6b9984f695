import { getLastNotificationResponseAsync } from 'expo-notifications';

jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  getLastNotificationResponseAsync: jest.fn(),
  clearLastNotificationResponseAsync: async () => {},
}));
const { getLaunchPush } = jest.requireActual<typeof import('./push')>('./push');

const fields = { category: 'ISSUE_NEW', IssueId: '410', UserId: '1001' };

test.each([
  ['Android', { data: fields }, { type: 'push' }],
  ['an iPhone', { data: null }, { type: 'push', payload: { aps: { alert: 'New ticket' }, ...fields } }],
])('the tapped notification of %s tells its ticket', async (_, content, trigger) => {
  const response = { notification: { request: { content, trigger } } };
  jest.mocked(getLastNotificationResponseAsync).mockResolvedValue(response as never);
  expect(await getLaunchPush()).toMatchObject(fields);
});
