import * as Sentry from '@sentry/react-native';
import { buildEnvironment, config } from '#/core/config';

/** Starts the sending of crashes. Off without an address; contents of requests and logs never leave the phone. */
export function startCrashReports(): void {
  if (!config.SENTRY_URL) return;
  Sentry.init({
    dsn: config.SENTRY_URL,
    environment: buildEnvironment,
    sendDefaultPii: false,
    // The library's part on iPhones would record whole addresses by itself.
    enableNetworkBreadcrumbs: false,
    beforeBreadcrumb({ data, ...step }) {
      if (step.category === 'console') return null;
      const { method, status_code, url } = data ?? {};
      return { ...step, data: { method, status_code, url: url?.split('?')[0] } };
    },
    beforeSend({ request: _request, ...event }) {
      // A message may name an address.
      for (const one of event.exception?.values ?? []) one.value = one.value?.replace(/\?\S+/g, '');
      return event;
    },
  });
}

/**
 * From now on a fault in a press or a timer is reported and the app goes on, as in a browser: phones would close it.
 * Called once something shows. A start that failed before leaves nothing to go on with.
 */
export function outliveFaults(): void {
  // In development the red box tells of it.
  if (__DEV__) return;
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error) => handle(error, false));

  // What React Native has to catch itself costs all answers that wait at that moment, such as the keychain's.
  const { guard } = ErrorUtils as any;
  // biome-ignore lint/suspicious/noReactNativeDeepImports: All presses pass here, and nowhere that is public.
  const renderer = require('react-native/react-private-interface');
  Object.defineProperty(renderer, 'dispatchNativeEvent', { value: guard(renderer.dispatchNativeEvent) });
  const timers = globalThis as any;
  for (const name of ['setTimeout', 'setInterval', 'requestAnimationFrame']) {
    const start = timers[name];
    timers[name] = (work: unknown, ...rest: unknown[]) => start(guard(work), ...rest);
  }
}

export const setCrashUser = (id: string | number | null): void => Sentry.setUser(id ? { id } : null);

/** Reports a fault that was caught, so that it does not go unseen. */
export function reportError(error: unknown): void {
  if (__DEV__) console.warn(error);
  Sentry.captureException(error);
}
