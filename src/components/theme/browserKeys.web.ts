// Makes dialogs and sheets usable by keyboard in a browser: Escape presses the backdrop of what lies on top,
// the focus stays inside it, and afterwards Tab goes on from where it was before.

const backdrop = '[data-testid$="-backdrop"]';
const fields = 'input, textarea, [tabindex="0"]:not([data-testid$="-backdrop"])';
/** What had the focus and is still there, the latest at the end. */
let trail: HTMLElement[] = [];

const findTop = () => [...document.querySelectorAll(`:has(> ${backdrop})`)].at(-1);

// Text fields keep their keys to themselves, so this listens before them.
document.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape') findTop()?.querySelector<HTMLElement>(backdrop)?.click();
    if (event.key === 'Tab' && document.activeElement === document.body)
      trail.findLast((element) => (findTop() ?? document.body).contains(element))?.focus();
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
  const element = target as HTMLElement;
  const top = findTop();
  if (top && (!top.contains(element) || element.matches(backdrop))) {
    top.querySelector<HTMLElement>(fields)?.focus();
    return;
  }
  trail = [...trail.filter((one) => one.isConnected && one !== element), element];
});
