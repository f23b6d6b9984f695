import { deleteItemAsync } from 'expo-secure-store';
import { all, run } from '#/platform/database';
import { deviceMark } from '#/platform/deviceMark';
import { checkInstallation } from './installation';

const setMarks = async (ofDatabase: string | null, ofKeychain: string | null) => {
  await run('delete from installation');
  if (ofDatabase) await run('insert into installation values (1, ?)', [ofDatabase]);
  await deleteItemAsync('INSTALLATION');
  if (ofKeychain) await deviceMark.set(ofKeychain);
};

test.each([
  { at: 'the first start', ofDatabase: null, ofKeychain: null, counts: true },
  { at: 'any other start', ofDatabase: 'a', ofKeychain: 'a', counts: true },
  { at: 'the first start after the app was deleted', ofDatabase: null, ofKeychain: 'a', counts: false },
  { at: 'the first start on a new phone', ofDatabase: 'a', ofKeychain: null, counts: false },
])('at $at the stored login counts: $counts', async ({ ofDatabase, ofKeychain, counts }) => {
  await setMarks(ofDatabase, ofKeychain);
  await run(`insert or replace into waiting_writes values (1, '{}')`);
  const forgetLogin = jest.fn();
  await checkInstallation(forgetLogin);
  await checkInstallation(forgetLogin);
  expect(forgetLogin).toHaveBeenCalledTimes(counts ? 0 : 1);
  const [{ job }] = await all<{ job: string }>('select job from waiting_writes');
  expect(JSON.parse(job)).toEqual(counts ? {} : { leftAt: 1 });
});
