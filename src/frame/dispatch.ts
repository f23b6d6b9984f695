import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';

let send: Dispatch = (action) => action;

/** For services, which no component and no worker calls with a `dispatch` of its own. */
export const dispatch = <Action extends UnknownAction>(action: Action) => send(action);

/** Called once at start. */
export function setDispatch(storeDispatch: Dispatch) {
  send = storeDispatch;
}
