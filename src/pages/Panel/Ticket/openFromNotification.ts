import { delay } from 'es-toolkit';
import { authActions } from '#/auth/authSlice';
import { UserModel } from '#/core/records/UserModel';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import type { Loader } from '#/frame/loader';
import { closePages, gotoScreen, navigationRef } from '#/frame/navigationRef';
import type { openNotification } from '#/frame/openNotification';
import { userSelectors } from '#/frame/user';
import { allSent } from '#/frame/useSubmit';
import type { WorkerTools } from '#/frame/workers';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { getRawAccessToken } from '#/network/credentials';
import { Ticket } from './Ticket';

/** Logs in as another user of the same login. Done when that user's panel shows, or when nothing comes of it. */
async function switchUser(userId: number, loader: Loader, { dispatch }: WorkerTools) {
  const [username, token] = await Promise.all([
    AsyncStorageService.getItem<string>('USERNAME'),
    getRawAccessToken(),
  ]);
  if (!username || !token) return;
  await new Promise<void>((done) => {
    // The login tells its end, good or bad, to the loader only.
    const listener: Loader = {
      ...loader,
      stop: (delay) => done(loader.stop(delay)),
      setStatus: (...status) => done(loader.setStatus(...status)),
    };
    dispatch(authActions.loginAs({ username: username.data, userId, token, loader: listener }));
  });
  // The old pages go and the new ones come in the moments after.
  do await delay(100);
  while (!navigationRef.isReady());
}

type Action = ReturnType<typeof openNotification>;

/** Opens the ticket of a tapped notification, as the user that it is for. */
export async function openFromNotification({ payload }: Pick<Action, 'payload'>, tools: WorkerTools) {
  const { ticketId, ticketName, loader } = payload;
  const userId = Number(payload.userId);
  const getUser = () => userSelectors.getCurrent(tools.getState());
  const isNamed = () => userId === getUser().id && globalSelectors.isLoggedIn(tools.getState());

  if (!isNamed()) {
    loader.start(250);
    await allSent();
    loader.stop();
    if (await closePages()) await switchUser(userId, loader, tools);
  }
  if (!isNamed()) return;

  const isTenant = UserModel.isTenant(getUser().type);
  // A manager's open pages stay below.
  if (isTenant && !(await gotoScreen('Tickets'))) return;
  const service = new DataService(Ticket(isTenant ? 'FOR_TENANT' : 'OPEN'), loader);
  const isConnected = globalSelectors.isConnected(tools.getState());
  await service.navigateToDetails({ id: Number(ticketId), name: ticketName }, isConnected, false);
}
