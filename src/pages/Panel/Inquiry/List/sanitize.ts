import { decodeHTMLEntities, stripHtml } from '#/core/text';

/** A message as text on one line. Escaped markup is markup too. */
export const sanitize = (html?: string | null) =>
  decodeHTMLEntities(stripHtml(decodeHTMLEntities(html ?? '').replace(/<\/(p|div|li)>/gi, '\n')))
    .replace(/[ \t\r\n]+/g, ' ')
    // A hard blank is a text.
    .replace(/^ | $/g, '');
