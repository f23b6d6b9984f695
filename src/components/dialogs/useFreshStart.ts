import { isEqual } from 'es-toolkit';
import { useState } from 'react';

/** Calls `reset` whenever a dialog opens, and when `given` is another than before. */
export function useFreshStart(isVisible: boolean, given: unknown, reset: () => void) {
  const [last, setLast] = useState({ isVisible: false, given });
  if (last.isVisible === isVisible && isEqual(last.given, given)) return;
  setLast({ isVisible, given });
  if (isVisible) reset();
}
