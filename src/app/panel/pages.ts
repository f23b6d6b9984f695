import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import type { Feature, Page, PageAccess, PageTab } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import * as features from '../features';
import type { RootState } from '../store';

type PanelName = 'manager' | 'tenant';

const partsOf = (panel: PanelName) =>
  Object.values<Feature>(features).flatMap((feature) => [feature[panel] ?? [], feature.both ?? []].flat());

/** An editor of the kit that any form opens. */
const messageEditor: Page = {
  name: 'MessageModal',
  title: ({ title }) => title ?? strings.inquiryDetail.messageToLead.messageToLead,
  screen: lazyScreen(() => import('#/components/richText/MessageModal')),
};

function join(tabs: PageTab[], added: PageTab[]) {
  const all = [...tabs];
  for (const tab of added) {
    const place = all.findIndex(({ tabName }) => tabName === tab.before);
    all.splice(place < 0 ? all.length : place, 0, tab);
  }
  return all;
}

function collect(panel: PanelName) {
  const parts = partsOf(panel);
  const tabsOf = (name: string) => parts.flatMap(({ tabs }) => tabs?.[name] ?? []);
  const withTabs = (page: Page): Page =>
    page.tabs ? { ...page, tabs: join(page.tabs, tabsOf(page.name)) } : page;
  const pages = (kind: 'drawer' | 'stack' | 'modals') =>
    parts.flatMap((part) => part[kind] ?? []).map(withTabs);
  const pieces = (slot: 'belowPages' | 'overPanel' | 'inSideMenu') =>
    parts.flatMap((part) => part[slot] ?? []);
  return {
    drawer: pages('drawer'),
    stack: pages('stack'),
    modals: [messageEditor, ...pages('modals')],
    tabsOf,
    belowPages: pieces('belowPages'),
    overPanel: pieces('overPanel'),
    inSideMenu: pieces('inSideMenu'),
  };
}

const panels = { manager: collect('manager'), tenant: collect('tenant') };

const knownNames = Object.values(panels).flatMap(({ drawer, stack, modals }) =>
  // The drawer is a page of its own.
  [
    'Home',
    ...[...drawer, ...stack, ...modals].flatMap(({ name, tabs = [] }) => [
      name,
      ...tabs.map(({ tabName }) => tabName),
    ]),
  ],
);

/** A page that the open panel lacks is normal. One that no panel has is a slip, and its button does nothing. */
export function checkName(name?: string) {
  if (__DEV__ && name && !knownNames.includes(name)) console.error(`No panel has a page "${name}".`);
}

export const accessOf = ({ panel, global }: RootState): PageAccess => ({
  menu: panel.menu,
  isManagerInAtLeastOneProject: global.setIsManagerInAtLeastOneProject,
});

const isAllowed =
  (access: PageAccess) =>
  ({ when }: { when?: (access: PageAccess) => boolean }) =>
    !when || when(access);

/** The pages and pieces that a user of this type has. */
export function panelFor(userType: number | null, access: PageAccess) {
  const panel = panels[userType === constants.userType.TENANT ? 'tenant' : 'manager'];
  const allowed = (pages: Page[]) =>
    pages
      .filter(isAllowed(access))
      .map((page): Page => (page.tabs ? { ...page, tabs: page.tabs.filter(isAllowed(access)) } : page))
      // Who may see none of its tabs doesn't have the page.
      .filter(({ tabs }) => tabs?.length !== 0);
  return {
    ...panel,
    drawer: allowed(panel.drawer),
    stack: allowed(panel.stack),
    modals: allowed(panel.modals),
    tabsOf: (name: string) => panel.tabsOf(name).filter(isAllowed(access)),
  };
}

/** What the frame asks about the panel that is open now. */
export function pagesFrom(getState: () => RootState) {
  const current = () => panelFor(getState().panel.user.type, accessOf(getState()));
  return {
    holdersOf(name: string) {
      checkName(name);
      const { drawer, stack, modals } = current();
      const isNamed = (page: { name: string }) => page.name === name;
      if ([...stack, ...modals].some(isNamed)) return [];
      if (drawer.some(isNamed)) return ['Home'];
      const holder = drawer.find(({ tabs }) => tabs?.some(({ tabName }) => tabName === name));
      return holder && ['Home', holder.name];
    },
    tabsOf: (name: string) => current().tabsOf(name),
  };
}
