import type { DialogButton } from './dialogs';

const look = `
  .browser-dialog {
    box-sizing: border-box; width: min(340px, 100vw - 48px); max-height: 80vh; overflow: auto; padding: 8px 0 0; border: 0;
    border-radius: 12px; box-shadow: 0 12px 40px #0004; color: #333; font: 16px/1.45 MuktaMahee-Regular, sans-serif;
  }
  .browser-dialog::backdrop { background: #0007; }
  .browser-dialog h2 { margin: 12px 24px 0; font: 18px/1.4 MuktaMahee-Bold, sans-serif; }
  .browser-dialog p { margin: 12px 24px 0; white-space: pre-line; }
  .browser-dialog footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; padding: 16px 12px 12px; }
  .browser-dialog button {
    min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none; color: #1565a9; cursor: pointer;
    font: 16px/1.45 MuktaMahee-Bold, sans-serif;
  }
  .browser-dialog button:is(:hover, :focus-visible) { background: #eef4f9; outline: none; }
  .browser-dialog .cancel { color: #666; }
  .browser-dialog .destructive { color: #c62828; }
  .browser-dialog .list { flex-direction: column; }
  .browser-dialog .list button { text-align: left; }
  .browser-dialog .list button:not(.cancel) { color: inherit; font-family: inherit; }
`;

function add<Tag extends keyof HTMLElementTagNameMap>(parent: Element, tag: Tag, text = '', className = '') {
  const element = parent.appendChild(document.createElement(tag));
  element.textContent = text;
  element.className = className;
  return element;
}

/**
 * The browser's own dialog element: it stands above everything the app draws, holds the focus and closes on Escape.
 * Without `onDismiss` only a button closes it.
 */
export function openBrowserDialog(options: {
  title?: string;
  message?: string;
  buttons: DialogButton[];
  /** One button below the other, as choices. */
  isList?: boolean;
  onDismiss?: () => void;
}): void {
  const { title, message, buttons, isList, onDismiss } = options;
  const dialog = add(document.body, 'dialog', '', 'browser-dialog');
  dialog.ariaLabel = title || message || null;
  add(dialog, 'style', look);
  if (title) add(dialog, 'h2', title);
  if (message) add(dialog, 'p', message);
  const row = add(dialog, 'footer', '', isList ? 'list' : '');

  const close = (then?: () => void) => () => {
    dialog.remove();
    then?.();
  };
  for (const { text, style, onPress } of buttons) add(row, 'button', text, style).onclick = close(onPress);

  const dismiss = onDismiss && close(onDismiss);
  dialog.oncancel = (event) => {
    event.preventDefault();
    dismiss?.();
  };
  dialog.onclick = ({ target }) => target === dialog && dismiss?.();
  dialog.showModal();
}
