// Makes dialogs and sheets usable by keyboard in a browser: Escape presses the backdrop of what lies on top,
// and the focus stays inside it.

const backdrop = '[data-testid$="-backdrop"]';
const fields = 'input, textarea, [tabindex="0"]:not([data-testid$="-backdrop"])';
const findTop = () => [...document.querySelectorAll(`:has(> ${backdrop})`)].at(-1);

// Text fields keep their keys to themselves, so this listens before them.
document.addEventListener(
  'keydown',
  ({ key }) => {
    if (key === 'Escape') findTop()?.querySelector<HTMLElement>(backdrop)?.click();
  },
  { capture: true },
);

document.addEventListener('focusin', ({ target }) => {
  const top = findTop();
  if (top && !top.contains(target as Node)) top.querySelector<HTMLElement>(fields)?.focus();
});
