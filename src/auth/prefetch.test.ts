import { AsyncStorageService } from '#/network/AsyncStorageService';
import { keyValue } from '#/network/keyValue';
import { resumePrefetch } from './prefetch';

test.each([
  ['40', 'stay: those of large companies take several starts', 'true'],
  ['100', 'are loaded anew', null],
])('after a day choices that are loaded to %s % %s', async (progress, _, kept) => {
  const marker = 'Units: TenantRecipients (Building 12)';
  await AsyncStorageService.setItem('TICKET_CREATE_OPTION_SYNC_TIME', '2026-01-05T12:00:00Z');
  await keyValue.set('BACKGROUND_FETCHING_PROGRESS', progress);
  await keyValue.set(marker, 'true');
  await resumePrefetch(1, jest.fn());
  expect(await keyValue.get(marker)).toBe(kept);
});
