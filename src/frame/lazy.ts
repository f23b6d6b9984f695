import { delay } from 'es-toolkit';
import type { ComponentType } from 'react';
import { lazy } from 'react';

type Load = () => Promise<unknown>;
const loads: Load[] = [];

/** A screen whose code is no part of the start: `lazyScreen(() => import('./List/LeaseList'))`. */
export function lazyScreen(load: () => Promise<{ default: ComponentType<any> }>) {
  loads.push(load);
  return lazy(load);
}

/** A piece that stands beside pages: they go on without it when its code can't be fetched. */
export const lazyPiece = (load: () => Promise<{ default: ComponentType }>) =>
  lazyScreen(() => load().catch(() => ({ default: () => null })));

type Called<F> = F extends (...args: infer Args) => infer Result
  ? (...args: Args) => Promise<Awaited<Result>>
  : never;

/** A worker, or what follows a queued write, whose code is no part of the start: `later(() => import('./x'), 'name')`. */
export function later<Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) {
  loads.push(load);
  return (async (...args: unknown[]) => {
    const module = await load();
    return (module[name] as (...args: unknown[]) => unknown)(...args);
  }) as Called<Module[Name]>;
}

/** Fetches all of this code soon after the start, so that it is there at once, in a browser also offline. */
export async function loadAhead() {
  for (const load of loads) {
    await load().catch(() => {});
    // What the user does meanwhile goes first.
    await delay(0);
  }
}
