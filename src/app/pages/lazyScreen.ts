import type { ComponentType } from 'react';
import { lazy } from 'react';

type Load = () => Promise<{ default: ComponentType<any> }>;
const loads: Load[] = [];

/** A screen whose code is not part of the app's start. */
export function lazyScreen(load: Load) {
  loads.push(load);
  return lazy(load);
}

/** Fetches the code of every screen, so that each opens at once, in a browser also without a connection. */
export async function loadScreens() {
  for (const load of loads) await load().catch(() => {});
}
