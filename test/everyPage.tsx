import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import App from '#/app/App';
import { accessOf, checkName, panelFor } from '#/app/panel/pages';
import { store } from '#/app/store';
import { prefetches } from '#/auth/prefetch';
import { Spinner } from '#/components/loading/Spinner';
import { strings } from '#/core/texts/strings';
import type { Page } from '#/frame/Feature';
import { globalActions } from '#/frame/globalSlice';
import { closePages, gotoScreen, navigationRef } from '#/frame/navigationRef';
import { startSession } from '#/network/credentials';
import { requestGateway } from '#/network/requestGateway';
import { hideFromApp } from './phoneEngine';
import { connectSample } from './sampleServer';

jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), useFonts: () => [true, null] }));
// Each page fetches its code when it opens.
jest.mock('#/frame/lazy', () => ({ ...jest.requireActual('#/frame/lazy'), loadAhead() {} }));
// A sheet of the phone's own, closed without a choice.
jest.mock('#/platform/showChoice', () => ({ showChoice: async () => null }));
// The app spreads its requests over time.
jest.mock('es-toolkit', () => ({
  ...jest.requireActual('es-toolkit'),
  Semaphore: class {
    acquire() {}
    release() {}
  },
}));

/** What went wrong, each with the page that was open. */
const faults: string[] = [];
let openPage = 'Login';
let waiting = 0;

function watch() {
  const fail = (...words: unknown[]) => {
    const error = words.find((word) => word instanceof Error);
    // Of the stack only what is the app's own.
    faults.push(`${openPage}: ${error?.stack?.replace(/\n.*node_modules.*/g, '') ?? words.join(' ')}`);
  };
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation(fail);
  // Faults that the app has caught and reported.
  jest.spyOn(console, 'warn').mockImplementation((error) => error instanceof Error && fail(error));

  const send = requestGateway.request;
  requestGateway.request = async (request) => {
    waiting += 1;
    try {
      return await send<any>(request);
    } finally {
      waiting -= 1;
    }
  };
}

/** Until nothing loads any more. */
async function settle() {
  const end = Date.now() + 60_000;
  for (let calm = 0; calm < 3; ) {
    await act(() => new Promise((go) => setTimeout(go, 5)));
    calm = waiting || screen.UNSAFE_queryAllByType(Spinner).length ? 0 : calm + 1;
    if (Date.now() > end) throw new Error(`${openPage} never ends loading`);
  }
}

async function signIn(user: string) {
  await render(<App />);
  // What happens between two waits is no fault.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  fireEvent.changeText(
    await screen.findByLabelText('Username', {}, { timeout: 60_000 }),
    `${user}@sample.test`,
  );
  fireEvent.changeText(screen.getByLabelText('Password'), 'sample');
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));
  await settle();
}

async function closeAll() {
  await act(async () => store.dispatch(globalActions.setState('LOGIN')));
  await settle();
}

/** The open page inside the pages that hold it, and the names of its tabs. */
function findOpen() {
  const open = { pages: [] as string[], tabs: [] as string[] };
  for (let state: any = navigationRef.getRootState(); state; ) {
    const route = state.routes[state.index ?? 0];
    open.pages.push(route.name);
    if (state.type === 'tab') open.tabs = state.routeNames;
    state = route.state;
  }
  return open;
}

/** All that takes a press and stays on the page. */
const findPressable = () =>
  [...screen.queryAllByRole('link'), ...screen.queryAllByRole('button')].filter(
    ({ props }) => props.accessibilityLabel !== 'Back',
  );

/** An earlier press may have taken it away. */
function press(element: ReactTestInstance) {
  try {
    if (!element.props) return;
  } catch {
    return;
  }
  fireEvent.press(element, { nativeEvent: { pageX: 0, pageY: 0 } });
}

const partsOf = ({ screen: content, tabs }: Page) =>
  tabs?.map(({ tabComponent }) => tabComponent) ?? [content];

/** Of `JSON.parse`: what the app gets in place of a value of the sample company. */
type Change = (key: string, value: unknown) => unknown;

/** Some servers write a list without rows as null, and leave out what a user may do. */
export const withoutRights: Change = (key, value) => (/^(list|permissions)$/i.test(key) ? null : value);

/**
 * Opens every page that a user has, with all its tabs, as phones draw them: those of the side menu, what their
 * rows and buttons lead to, and then whatever is left, with the given parameters. With `again` all of them are
 * opened once more on other replies. Gives what went wrong.
 */
export async function openEveryPage(
  user: string,
  {
    parameters = {},
    change,
    again,
  }: { parameters?: Record<string, object>; change?: Change; again?: Change },
) {
  hideFromApp();
  watch();
  prefetches.length = 0;
  connectSample();
  await signIn(user);
  connectSample(undefined, change);
  const { panel, global } = store.getState();
  const { drawer, stack, modals } = panelFor(panel.user.type, accessOf(store.getState()));
  const seen = new Set<unknown>();
  const opened = new Map<Page, () => void>();

  // While a page is looked at, its buttons open nothing, but tell what they would.
  const dispatch = navigationRef.dispatch;
  let ways: any[] | null = null;
  navigationRef.dispatch = (action) => (ways ? ways.push(action) : dispatch(action));

  /** Nothing of the former pages stays, nor their dialogs and sheets. */
  async function reopenPanel() {
    await closeAll();
    await act(async () => store.dispatch(globalActions.setState(global.state)));
    await settle();
  }

  async function look(page: Page, open: () => void) {
    openPage = page.name;
    const isAgain = opened.has(page);
    opened.set(page, open);
    for (const part of partsOf(page)) seen.add(part);
    if (isAgain) await act(async () => void closePages());
    else await reopenPanel();
    await act(async () => open());
    await settle();

    const { pages, tabs } = findOpen();
    if (!pages.includes(page.name)) {
      faults.push(`${page.name} did not open`);
      return;
    }
    const found: any[] = [];
    for (const tab of tabs.length ? tabs : [null]) {
      if (tab) await act(async () => navigationRef.navigate(tab as never));
      await settle();
      if (screen.queryByText(strings.errors.unexpectedError)) faults.push(`${page.name} ${tab}: error page`);
      // Forms would send, and the profile would sign out.
      if (isAgain || modals.includes(page) || page.name === 'Profile') continue;
      ways = found;
      for (const element of findPressable()) press(element);
      await settle();
      ways = null;
    }
    for (const way of found) {
      checkName(way.payload?.name);
      await lookAt(way.payload?.name, () => dispatch(way));
    }
  }

  async function lookAt(name: string, open: () => void) {
    const page = [...stack, ...modals].find((one) => one.name === name);
    if (page && !partsOf(page).every((part) => seen.has(part))) await look(page, open);
  }

  for (const page of drawer) await look(page, () => gotoScreen(page.name));
  // Less leads to them then, and their parameters are not known.
  for (const { name } of change ? [] : [...stack, ...modals])
    await lookAt(name, () => dispatch(CommonActions.navigate(name, parameters[name] ?? {})));
  if (again) {
    connectSample(undefined, again);
    openPage = 'The panel';
    await reopenPanel();
    for (const [page, open] of opened) await look(page, open);
  }
  await closeAll();
  // Ends what goes on in the background.
  startSession();
  return faults;
}
