import type { Action, Dispatch, PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';

export interface WorkerTools {
  dispatch: Dispatch;
  getState: () => RootState;
}

/** Once a newer run has begun, `dispatch` is mute and `signal` aborted, for requests that can be stopped. */
export interface LatestTools extends WorkerTools {
  signal: AbortSignal;
}

/** An action creator: it brings the type of the payload with it. */
interface Trigger<P> {
  type: string;
  match: (action: unknown) => action is PayloadAction<P>;
}

/** What the store listens to, and what then runs. */
export interface Listener {
  type: string;
  effect(action: Action, tools: WorkerTools): Promise<void>;
}

/** Runs the worker for every action of this type, side by side. */
export const every = <P>(
  { type }: Trigger<P>,
  worker: (action: PayloadAction<P>, tools: WorkerTools) => unknown,
): Listener => ({
  type,
  async effect(action: PayloadAction<P>, tools) {
    await worker(action, tools);
  },
});

/** Runs the worker for the newest action of this type only: an older run no longer changes anything. */
export function latest<P>(
  on: Trigger<P>,
  worker: (action: PayloadAction<P>, tools: LatestTools) => unknown,
): Listener {
  // The toolkit's own signal won't do: it is aborted when a run ends too, while what that began may still report.
  let newest = new AbortController();
  return every(on, (action, { dispatch, getState }) => {
    newest.abort();
    newest = new AbortController();
    const { signal } = newest;
    const send = ((next) => (signal.aborted ? next : dispatch(next))) as Dispatch;
    return worker(action, { dispatch: send, getState, signal });
  });
}
