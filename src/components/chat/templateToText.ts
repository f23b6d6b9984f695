import { unescape as unescapeHtml } from 'es-toolkit';
import { decodeHTMLEntities, stripHtml } from '#/core/text';

/** A message template as plain text: paragraphs and the points of a list begin on a new line. */
export const templateToText = (html: string) =>
  decodeHTMLEntities(stripHtml(unescapeHtml(html).replace(/<li\b[^>]*>|<\/(p|div)>/gi, '\n'))).trim();
