import { createTurns } from '#/core/inTurn';

/** Android closes an open dialog, unread, when another comes: each has its turn. */
export const inTurn = createTurns();
