import { createElement } from 'react';
import { strings } from '#/core/texts/strings';

/** In a browser the user signs in again: a page of another origin can't be handed the token. */
export const SignedInPage = ({ url }: { url: string; token: string }) =>
  createElement('iframe', {
    src: url,
    title: strings.leases.title,
    style: { flex: 1, width: '100%', border: 0 },
  });
