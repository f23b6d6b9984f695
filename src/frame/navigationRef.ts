import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  StackActions,
} from '@react-navigation/native';
import type { PageTab } from './Feature';

type Params = Record<string, any>;

/** The handle on the navigation container: it lets code outside of any screen navigate. */
export const navigationRef = createNavigationContainerRef<any>();

interface PanelPages {
  /** The pages that hold a page, outermost first: a tab's drawer page, for example. Nothing without such a page. */
  holdersOf(name: string): string[] | undefined;
  /** The tabs that other features add to a page. */
  tabsOf(name: string): PageTab[];
}

let panel: PanelPages = { holdersOf: () => [], tabsOf: () => [] };

/** `src/app` knows the pages of the open panel and tells them here. */
export function setPanelPages(pages: PanelPages) {
  panel = pages;
}

/** Whether the open panel has a page: a link to one that this user doesn't have stays away. */
export const hasPage = (name: string) => !!panel.holdersOf(name);

/** For a page that draws its own tabs: those that other features add to it. */
export const addedTabs = (name: string) => panel.tabsOf(name);

let isLeaving = Promise.resolve(true);
/** Told by a page that asks its user before it closes. */
export const waitForAnswer = (answer: Promise<boolean>) => {
  isLeaving = answer;
};

/** Makes a move that closes pages. False when the user wants to stay on one. */
function leave(move: () => void): Promise<boolean> {
  isLeaving = Promise.resolve(true);
  move();
  return isLeaving;
}

/** Closes all pages above those of the side menu. False when the user wants to stay on one. */
export const closePages = () => leave(() => navigationRef.dispatch(StackActions.popToTop()));

/**
 * Shows a page: the open one of that name when there is one, else a new one. False when the user wants to stay on
 * one that would have closed.
 */
export async function gotoScreen(name: string, params: Params = {}) {
  if (!navigationRef.isReady()) return false;
  navigationRef.dispatch(DrawerActions.closeDrawer());
  const [first, ...inner] = [...(panel.holdersOf(name) ?? []), name];
  const innerParams = inner.reduceRight((params, screen) => ({ screen, params, pop: true }), params);
  return leave(() => navigationRef.dispatch(CommonActions.navigate(first, innerParams, { pop: true })));
}

/** Puts a new page on top of the open one. */
export function pushScreen(name: string, params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(DrawerActions.closeDrawer());
  navigationRef.dispatch(StackActions.push(name, params));
}

export function goBack() {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop());
}

/** Pages that are being closed for good: they don't ask about what was typed. */
const closing = new Set<string>();
export const isClosing = (key: string) => closing.has(key);

export function closeWithoutQuestion(key: string, close: () => void) {
  closing.add(key);
  const hasLeft = leave(close);
  closing.delete(key);
  return hasLeft;
}

/** Pages that wait for the answer to what they have sent. */
const sending: (string | undefined)[] = [];
export const isSending = (key: string | undefined) => sending.includes(key);

/** Back does nothing on a page while it sends: its user would not learn how that ended. */
export async function stayWhileSending<Reply>(key: string | undefined, send: () => Reply) {
  sending.push(key);
  try {
    return await send();
  } finally {
    sending.splice(sending.indexOf(key), 1);
  }
}

/** The `screenListeners` of the stack, asked before any page's own. */
export const stackListeners = ({ route: { key } }: { route: { key: string } }) => ({
  beforeRemove(event: { preventDefault(): void }) {
    if (isSending(key) && !isClosing(key)) event.preventDefault();
  },
});

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

export const isOpen = (key: string) => !!rootState()?.routes.some((route) => route.key === key);

/** Closes one page wherever it lies in the stack; nothing when it has closed already. */
export function closePage(key: string | undefined) {
  if (!key || !isOpen(key)) return;
  closeWithoutQuestion(key, () =>
    navigationRef.dispatch({ ...StackActions.pop(), source: key, target: rootState()!.key }),
  );
}
