/** @jest-environment jsdom */
import type { ReactNode } from 'react';
import { act, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { useSlot } from './useSlot';

/** Redraws late, as a sheet does. */
function Sheet({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<ReactNode>(null);
  useEffect(() => setShown(children), [children]);
  return shown;
}

function Form() {
  const [text, setText] = useState('');
  const field = <input value={text} onChange={(event) => setText(event.target.value)} />;
  return <Sheet>{useSlot(field, true)}</Sheet>;
}

test('a field in a sheet keeps each letter at once, though its text is kept outside', () => {
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(<Form />));
  const input = page.querySelector('input')!;

  // Outside of `act`, which would also wait for what comes late.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
  for (const letter of 'fast') {
    setValue.call(input, input.value + letter);
    input.dispatchEvent(new Event('input', { bubbles: true }));
  }
  expect(input.value).toBe('fast');
});
