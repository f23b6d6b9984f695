import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Reducer } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import type { QueueEffect } from '#/network/offlineQueue';
import type { ToBody } from '#/network/writes';
import type { AppState } from './globalSlice';
import type { Menu } from './menu';
import type { Listener } from './workers';

/** What decides which pages a user has. */
export interface PageAccess {
  menu: Menu;
  isManagerInAtLeastOneProject: boolean;
}

type When = (access: PageAccess) => boolean;

/** One tab of a page. Its screen gets the page's navigation, and the page's route with the tab's own parameters. */
export interface PageTab {
  tabName: string;
  tabTitle: () => string;
  tabComponent: ComponentType<any>;
  /** Without it the tab is there for everybody. */
  when?: When;
  /** Of a tab that joins another feature's page: the tab that it stands before. Without it, it comes last. */
  before?: string;
}

/** One page of a panel: a screen, or the tabs that it is made of. */
export type Page = {
  /** The name under which it is opened. */
  name: string;
  title: (params: any) => string | undefined;
  /** Without it the page is there for everybody. */
  when?: When;
  options?: StackNavigationOptions;
} & ({ screen: ComponentType<any>; tabs?: undefined } | { tabs: PageTab[]; screen?: undefined });

/** What a feature gives one panel, or both. */
export interface PanelParts {
  /** Pages of the side menu. */
  drawer?: Page[];
  /** Pages that rows and buttons open on top. */
  stack?: Page[];
  /** Forms that open over the panel, with a button that closes them. */
  modals?: Page[];
  /** Tabs that join pages of other features, by the name of the page. */
  tabs?: Record<string, PageTab[]>;
  /** Stands below the content of every page. */
  belowPages?: ComponentType;
  /** Stands over the panel, whatever page is open. */
  overPanel?: ComponentType;
  /** Stands in the side menu, below its rows. */
  inSideMenu?: ComponentType;
}

/** Loads choices ahead, so that forms work offline. It runs on its own and never fails. */
export type Prefetch = (userType: number, onNothingToFetch: () => void) => unknown;

/**
 * All that joins the app: what a feature's `feature.ts` exports, each under its name. It is loaded at the start,
 * so screens and workers are named there and fetched later (`lazyScreen`, `later`).
 */
export interface Feature {
  manager?: PanelParts;
  tenant?: PanelParts;
  both?: PanelParts;
  /** Slices, by their names in the panel's state. They start anew with every login. */
  reducers?: Record<string, Reducer<any>>;
  /** Made by `every` and `latest`. */
  workers?: Listener[];
  /** Which lists count the writes that wait for the connection. When one has ended, all that is open loads again. */
  queueEffects?: QueueEffect[];
  /**
   * Of records that the server takes back whole: how a request's body is made of the newest one and what the user
   * changed of it. `DataService.save` names the row.
   */
  recordBodies?: Record<string, ToBody>;
  prefetch?: Prefetch;
  /** What fills the screen in a state of the app that is this feature's own. */
  states?: Partial<Record<AppState, ComponentType>>;
}
