import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  StackActions,
} from '@react-navigation/native';

type Params = Record<string, any>;

/** The handle on the navigation container: it lets code outside of any screen navigate. */
export const navigationRef = createNavigationContainerRef<any>();

/** Names the pages that hold a page, outermost first: a tab's drawer page, for example. */
type PageFinder = (name: string) => string[];
let holdersOf: PageFinder = () => [];

/** The panels know where each page is; they tell it here. */
export function setPageFinder(finder: PageFinder) {
  holdersOf = finder;
}

/** Shows a page: the open one of that name when there is one, else a new one. */
export function gotoScreen(name: string, params: Params = {}) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(DrawerActions.closeDrawer());
  const [first, ...inner] = [...holdersOf(name), name];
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
