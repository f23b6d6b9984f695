/** @jest-environment jsdom */
import './browserKeys.web';

const press = (key: string) =>
  (document.activeElement ?? document.body).dispatchEvent(
    new KeyboardEvent('keydown', { key, bubbles: true }),
  );

test('by keyboard: the focus enters a dialog, Escape closes it, and Tab goes on from the field that opened it', () => {
  document.body.innerHTML = '<button id="first"></button><button id="opener"></button>';
  const opener = document.getElementById('opener')!;
  opener.focus();

  const dialog = document.body.appendChild(document.createElement('div'));
  dialog.innerHTML =
    '<div tabindex="0" data-testid="dialog-backdrop"></div><div tabindex="0" id="option"></div>';
  dialog.firstElementChild!.addEventListener('click', () => dialog.remove());
  for (const outside of [document.getElementById('first')!, dialog.firstElementChild as HTMLElement]) {
    outside.focus();
    expect(document.activeElement?.id).toBe('option');
  }

  press('Escape');
  expect(dialog.isConnected).toBe(false);
  press('Tab');
  expect(document.activeElement).toBe(opener);
});

test.each([
  [' ', 'checkbox'],
  ['Enter', 'link'],
])('the key "%s" presses a %s that has the focus', (key, role) => {
  document.body.innerHTML = `<div role="${role}" tabindex="0"></div>`;
  const element = document.body.firstElementChild as HTMLElement;
  const onClick = jest.fn();
  element.addEventListener('click', onClick);
  element.focus();
  press(key);
  expect(onClick).toHaveBeenCalledTimes(1);
});
