// Makes dialogs and sheets usable by keyboard in a browser: Escape presses the backdrop of what lies on top,
// the focus stays inside it, and afterwards Tab goes on from where it was before. The browser's Back does what the
// back key of phones does.

import { navigationRef } from '#/frame/navigationRef';
import { hasUnsent } from '#/frame/useForm';
import { isSending } from '#/frame/useSubmit';
import { pressBack } from '#/platform/backPress.web';

const backdrop = '[data-testid$="-backdrop"]';
const fields = 'input, textarea, [tabindex="0"]:not([data-testid$="-backdrop"])';
/** What had the focus and is still there, the latest at the end. */
let trail: HTMLElement[] = [];

const findTop = () => [...document.querySelectorAll(`:has(> ${backdrop})`)].at(-1);
const pressBackdrop = () => findTop()?.querySelector<HTMLElement>(backdrop)?.click();
/** The browser's own dialogs, above all else: they close by themselves on Escape. */
const findQuestion = () => [...document.querySelectorAll('dialog')].at(-1);

// Text fields keep their keys to themselves, so this listens before them.
document.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !findQuestion()) pressBackdrop();
    if (event.key === 'Tab' && document.activeElement === document.body)
      trail.findLast((element) => (findTop() ?? document.body).contains(element))?.focus();
    // These are left to the browser, which presses only elements of its own; Space would scroll the list.
    const element = event.target as HTMLElement;
    const isRow = event.key === ' ' && element.matches('div:is([role="radio"], [role="checkbox"])');
    const isLink = event.key === 'Enter' && element.matches('[role="link"]:not(a)');
    if (isRow || isLink) {
      event.preventDefault();
      element.click();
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

// Back leaves this entry of the history for the one before it, which is the app as well.
const guard = { isGuard: true };
const isGuarded = (state: unknown) => !!(state as typeof guard | null)?.isGuard;
for (const press of ['pointerdown', 'keydown'])
  document.addEventListener(press, () => isGuarded(history.state) || history.pushState(guard, ''), {
    capture: true,
  });

window.addEventListener('popstate', ({ state }) => {
  if (isGuarded(state)) return;
  const question = findQuestion();
  const isPageOpen = navigationRef.isReady() && navigationRef.canGoBack();
  if (question) question.dispatchEvent(new Event('cancel'));
  else if (findTop()) pressBackdrop();
  else if (!pressBack()) {
    // Out of the app.
    if (!isPageOpen) return history.back();
    navigationRef.goBack();
  }
  // To the entry that guards the next press.
  history.forward();
});

// A reload or a closed tab would take along what was typed, or has left its field and isn't stored yet.
window.addEventListener('beforeunload', (event) => {
  if (hasUnsent() || isSending()) event.preventDefault();
});
