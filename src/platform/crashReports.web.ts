/** A browser has its console; faults go nowhere else. */
export function startCrashReports(): void {}

/** Browsers do that by themselves. */
export function outliveFaults(): void {}

export function setCrashUser(_id: string | number | null): void {}

/** Reports a fault that was caught, so that it does not go unseen. */
export const reportError = (error: unknown): void => console.warn(error);
