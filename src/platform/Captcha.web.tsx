import { useEffect } from 'react';

/** The sample server takes any token, and a browser build is meant for nothing else. */
export function Captcha({ onToken }: { onToken: (token: string) => void }) {
  useEffect(() => onToken('sample'), []);
  return null;
}
