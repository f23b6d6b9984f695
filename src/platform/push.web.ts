export type PushData = Record<string, string>;

const nothing = () => {};

/** A browser gets no push messages: it counts as a phone whose user said no. */
export const requestPushPermission = async (): Promise<boolean> => false;
export const getPushToken = async (): Promise<string | null> => null;
export const clearNotifications = async (): Promise<void> => {};
export const subscribeToPushToken = (_listener: (token: string) => void): (() => void) => nothing;
export const subscribeToPushOpened = (_listener: (data: PushData) => void): (() => void) => nothing;
export const subscribeToPushReceived = (_listener: (data: PushData) => void): (() => void) => nothing;
export const getLaunchPush = async (): Promise<PushData | null> => null;
