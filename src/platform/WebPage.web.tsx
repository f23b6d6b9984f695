import { createElement } from 'react';

type Props = { url: string; title: string; token?: string; onLoad?: () => void };

/** In a browser the user signs in again: a page of another origin can't be handed the token. */
export const WebPage = ({ url, title, onLoad }: Props) =>
  createElement('iframe', { src: url, title, onLoad, style: { flex: 1, width: '100%', border: 0 } });
