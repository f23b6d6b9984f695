import { Alert } from 'react-native';
import { dayjs } from '#/core/dates';
import { setDispatch } from '#/frame/dispatch';
import { startSession, storeLogin } from '#/network/credentials';
import { QUEUED } from '#/network/NetworkService';
import { actionQueue } from '#/network/offlineQueue';
import { recordBodies } from '#/network/writes';
import { entries, tasks } from '../../../../../sample-server/features/timeTracking';
import { createToken } from '../../../../../sample-server/session';
import { askServer, connectSample, setOnline } from '../../../../../test/sampleServer';
import * as feature from '../feature';
import { TimeEntryService } from '../TimeEntryService';
import { changeSpan } from '../workSpan';
import { changesOf, toRequest, toShown, valuesOf } from './entryForm';

beforeAll(async () => {
  connectSample();
  setDispatch((() => {}) as never);
  const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  Object.assign(recordBodies, feature.recordBodies);
  await actionQueue.init((() => {}) as never);
});

const taskNames = tasks.map(({ taskId, taskName }) => ({ value: taskId, name: taskName }));
const options = { employees: [], projects: [], tasks: taskNames, buildings: [], units: [] };

const own = { taskId: 1, minutes: 45 };
const theirs = { taskId: 3, minutes: 75 };
test.each([
  ['leaves it: the note alone goes out', 0, theirs, theirs],
  ['replaces it', 1, theirs, own],
  ['is not asked when both did the same', null, own, own],
])('hours that a colleague has corrected, too: their user %s', async (_, choice, meanwhile, end) => {
  const ask = jest.spyOn(Alert, 'alert').mockReset();
  ask.mockImplementation((_title, _message, buttons) => buttons?.[choice!]?.onPress?.());
  const { id } = entries.find(({ taskId, notes }) => taskId === 2 && !notes)!;
  const { data: entry } = await TimeEntryService.fetchEntry(id);
  const before = valuesOf(entry);
  const corrected = ({ taskId, minutes }: typeof own) => ({
    ...before,
    taskId,
    span: changeSpan(before.span, { minutes }, dayjs()),
  });

  setOnline(false);
  const values = { ...corrected(own), notes: 'Stairs' };
  const request = toRequest(values, entry);
  const shown = toShown(request, values, options);
  expect(await TimeEntryService.save(request, shown, changesOf(entry, request, shown))).toBe(QUEUED);
  const path = `/TimeTracking/TimeEntries/${id}`;
  await askServer(path, toRequest(corrected(meanwhile), entry));
  setOnline(true);
  while ((await actionQueue.getActions('')).length) await new Promise(setImmediate);

  expect(ask.mock.calls.map(([, message]) => message)).toEqual(
    choice === null
      ? []
      : [expect.stringMatching(/Claire Fontaine, .*\n00:45, Repairs, .*\n\nNow: 01:15, Inspection, /s)],
  );
  expect(await askServer(path)).toMatchObject({
    timeTrackingTaskId: end.taskId,
    totalTimeInMinutes: end.minutes,
    notes: 'Stairs',
  });
});
