import type { ReactNode } from 'react';
import { createContext, useContext, useState } from 'react';
import type { LoaderStatus } from './globalSlice';
import { STATUS } from './globalSlice';

/**
 * Reports progress and results of slow work to the overlay above all screens. Without a delay a change
 * shows at once, with one after that many milliseconds unless another call on this record comes first.
 */
export type Loader = {
  status: LoaderStatus;
  text: string;
  /** Every report has another one: the same text can come twice. */
  id: number;
  start(delay?: number | null): void;
  stop(delay?: number | null): void;
  setStatus(status: LoaderStatus, delay?: number | null, text?: string): void;
};

const LoaderContext = createContext<Loader>(createLoader(STATUS.HIDDEN, '', () => {}));

export const useLoader = () => useContext(LoaderContext);

export function LoaderProvider({
  initialLoader = STATUS.HIDDEN,
  children,
}: {
  initialLoader?: LoaderStatus;
  children: ReactNode;
}) {
  const [loader, setLoader] = useState(() => createLoader(initialLoader, '', show));

  function show(status: LoaderStatus, text: string) {
    setLoader((current) =>
      current.status === status && !text ? current : createLoader(status, text, show, current.id + 1),
    );
  }

  return <LoaderContext.Provider value={loader}>{children}</LoaderContext.Provider>;
}

/** Each record has its own pending change, so that a worker cancels its late spinner but nobody else's. */
function createLoader(
  status: LoaderStatus,
  text: string,
  show: (status: LoaderStatus, text: string) => void,
  id = 0,
): Loader {
  let pending: ReturnType<typeof setTimeout> | undefined;

  const setStatus: Loader['setStatus'] = (status, delay = null, text = '') => {
    clearTimeout(pending);
    if (delay === null) show(status, text);
    else pending = setTimeout(() => show(status, text), delay);
  };

  return {
    status,
    text,
    id,
    start: (delay) => setStatus(STATUS.LOADING, delay),
    stop: (delay) => setStatus(STATUS.HIDDEN, delay),
    setStatus,
  };
}
