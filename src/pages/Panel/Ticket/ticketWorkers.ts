import { delay } from 'es-toolkit';
import { authActions } from '#/auth/authSlice';
import type { FileContent } from '#/core/records/FileContent';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { documentsActions } from '#/frame/documents';
import { globalActions, globalSelectors, STATUS } from '#/frame/globalSlice';
import type { Loader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { NavigationManager } from '#/frame/NavigationManager';
import { navigationRef } from '#/frame/navigationRef';
import type { WorkerTools } from '#/frame/sagas';
import { userSelectors } from '#/frame/user';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { getRawAccessToken } from '#/network/credentials';
import { errorMessage } from '#/network/errors';
import { Ticket } from './Ticket';
import { TicketService } from './TicketService';
import type { ticketDetailActions } from './ticketDetailSlice';

/** Opens the file that the server makes. */
async function print(
  request: Promise<FileContent | null>,
  loader: Loader | undefined,
  { dispatch }: WorkerTools,
) {
  loader?.start(100);
  try {
    const file = await request;
    if (!file) throw new Error(strings.errors.unexpectedError);
    dispatch(documentsActions.openFileContent(file));
    loader?.stop();
  } catch (error) {
    loader?.setStatus(STATUS.ERROR, 0, errorMessage(error));
  }
}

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

type Payload<Name extends keyof typeof ticketDetailActions> = Pick<
  ReturnType<(typeof ticketDetailActions)[Name]>,
  'payload'
>;

export function openMessage(
  { payload: { onRefresh } }: Payload<'setMessage'>,
  { dispatch, getState }: WorkerTools,
) {
  const { tickets, openTickets, pastTickets } = menuSelectors.getMenu(getState());
  if ([tickets, openTickets, pastTickets].some(({ displayDetail }) => displayDetail))
    NavigationManager.panel.push('TicketMessageDetails', { onRefresh });
  else dispatch(globalActions.setLoader(STATUS.ERROR, strings.errors.accessDenied));
}

export const printTicket = ({ payload }: Payload<'printTicket'>, tools: WorkerTools) =>
  print(TicketService.printTicket(payload.ticketId, payload.form), payload.loader, tools);

export const printMemo = ({ payload }: Payload<'printMemoTicket'>, tools: WorkerTools) =>
  print(TicketService.printMemoTicket(payload.ticketId, payload.form), payload.loader, tools);

export async function openFromNotification(
  { payload }: Payload<'fetchTicketFromNotification'>,
  tools: WorkerTools,
) {
  const { ticketId, ticketName, loader } = payload;
  const userId = Number(payload.userId);
  const getUser = () => userSelectors.getCurrent(tools.getState());
  const isNamed = () => userId === getUser().id && globalSelectors.isLoggedIn(tools.getState());

  if (!isNamed()) await switchUser(userId, loader, tools);
  if (!isNamed()) return;

  const isTenant = UserModel.isTenant(getUser().type);
  NavigationManager.panel.goTo(isTenant ? 'Tickets' : 'OpenTicketsList');
  const service = new DataService(Ticket(isTenant ? 'FOR_TENANT' : 'OPEN'), loader);
  const isConnected = globalSelectors.isConnected(tools.getState());
  await service.navigateToDetails({ id: Number(ticketId), name: ticketName } as never, isConnected, false);
}
