// Makes dialogs and sheets usable by keyboard in a browser: Escape presses the backdrop of what lies on top,
// and the focus stays inside it.

const backdrop = '[data-testid$="-backdrop"]';
const fields = 'input, textarea, [tabindex="0"]:not([data-testid$="-backdrop"])';
const findTop = () => [...document.querySelectorAll(`:has(> ${backdrop})`)].at(-1);

// Text fields keep their keys to themselves, so this listens before them.
document.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape') findTop()?.querySelector<HTMLElement>(backdrop)?.click();
    // Rows with a tick take Enter by themselves; Space would scroll the list.
    const row = event.target as HTMLElement;
    if (event.key === ' ' && row.matches('div:is([role="radio"], [role="checkbox"])')) {
      event.preventDefault();
      row.click();
    }
  },
  { capture: true },
);

document.addEventListener('focusin', ({ target }) => {
  const top = findTop();
  if (top && !top.contains(target as Node)) top.querySelector<HTMLElement>(fields)?.focus();
});
