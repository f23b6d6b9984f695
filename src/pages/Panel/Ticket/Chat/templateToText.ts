import { unescape as unescapeHtml } from 'es-toolkit';
import { decodeHTMLEntities } from '#/core/text';

/** A message template as plain text, one line for each point of a list. */
export const templateToText = (html: string) =>
  decodeHTMLEntities(
    unescapeHtml(html)
      .replace(/<(li|br)>/g, '\n')
      .replace(/<[^>]+>/g, ''),
  );
