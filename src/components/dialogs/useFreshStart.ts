import { isEqual } from 'es-toolkit';
import { useState } from 'react';

/** Calls `reset` whenever a dialog opens, and when it gets other options than before. */
export function useFreshStart(isVisible: boolean, options: unknown, reset: () => void) {
  const [last, setLast] = useState({ isVisible: false, options });
  if (last.isVisible === isVisible && isEqual(last.options, options)) return;
  setLast({ isVisible, options });
  if (isVisible) reset();
}
