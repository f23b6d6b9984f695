import { metrics } from '@sentry/react-native';

/** Counts one opening of the app, beside the crash reports; off when they are. */
export const logAppOpen = (): void => metrics.count('app_open');
