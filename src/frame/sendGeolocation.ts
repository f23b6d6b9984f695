import { createAction } from '@reduxjs/toolkit';

/** What the user has just done, and with what. */
interface Cause {
  geolocationEventType?: number;
  issueId?: number | string;
  timeTrackingTimeEntryId?: number | null;
}

/** Asks for a report of where the phone is; nobody waits for it. The team's own worker sends it. */
export const sendGeolocation = createAction('geolocation/SEND_GEOLOCATION', (cause: Cause = {}) => ({
  payload: cause,
}));
