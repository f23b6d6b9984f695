/** Openings of the app are counted on phones only. */
export function logAppOpen(): void {}
