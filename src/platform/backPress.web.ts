const listeners: (() => boolean)[] = [];

export function onBackPress(listener: () => boolean) {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

/** The browser's Back. False when nobody has taken it. */
export const pressBack = () => listeners.toReversed().some((listener) => listener());
