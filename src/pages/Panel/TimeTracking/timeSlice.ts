import { panelSlice } from '#/frame/panelSlice';

/** All time pages load again on `reload`. `stoppedTimer`: the entry whose stop still waits for the connection. */
export const timeEntries = panelSlice('timeEntry', { stoppedTimer: null as number | null });
