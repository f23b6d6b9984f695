import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { DetailsTab } from '#/components/lists/TopTabs';
import type { Menu } from '#/frame/menu';

/** What decides which pages a user has. */
export interface PageAccess {
  menu: Menu;
  isManagerInAtLeastOneProject: boolean;
}

/** One tab of a page. Without a condition it is there for everybody. */
type PageTab = DetailsTab & { when?: (access: PageAccess) => boolean };

/** One page of a panel: a screen, or the tabs that it is made of. */
export type Page = {
  /** The name under which it is opened. */
  name: string;
  title: (params: any) => string | undefined;
  /** Without it the page is there for everybody. */
  when?: (access: PageAccess) => boolean;
  options?: StackNavigationOptions;
} & ({ screen: ComponentType<any>; tabs?: undefined } | { tabs: PageTab[]; screen?: undefined });
