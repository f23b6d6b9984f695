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

/** Shows a page: the open one of that name when there is one, else a new one. */
export function gotoScreen(name: string, params: Params = {}) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(DrawerActions.closeDrawer());
  const [first, ...inner] = [...(panel.holdersOf(name) ?? []), name];
  const innerParams = inner.reduceRight((params, screen) => ({ screen, params, pop: true }), params);
  navigationRef.dispatch(CommonActions.navigate(first, innerParams, { pop: true }));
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
  close();
  closing.delete(key);
}

/** Pages whose form is being sent: they stay until the answer is there. */
export const sending = new Set<string>();

/** Closes one page wherever it lies in the stack; nothing when it has closed already. */
export function closePage(key: string | undefined) {
  const stack = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!key || !stack?.routes.some((route) => route.key === key)) return;
  closeWithoutQuestion(key, () =>
    navigationRef.dispatch({ ...StackActions.pop(), source: key, target: stack.key }),
  );
}
