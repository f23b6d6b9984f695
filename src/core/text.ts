import { decodeHTML } from 'entities/decode';
import { strings } from './texts/strings';

type Missing = null | undefined;

/** "&amp;" becomes "&". */
export const decodeHTMLEntities = (text: string) => decodeHTML(text);

/** Drops every tag; a line-break tag becomes a line break. */
export const stripHtml = (html: string) => html.replace(/<br\b[^<>]*>/gi, '\n').replace(/<[^<>]*>/g, '');

export const newlineToHtml = (text: string) => text.replace(/\r\n|\n|\r/g, '<br />');

/** Text of the server as HTML: its entities are read before anything is drawn, its line breaks stay. */
export const toHtml = (text: string) =>
  newlineToHtml(decodeHTMLEntities(text).replace(/<(?!\/?[a-z][\w:-]*(\s[^<>]*)?\/?>|[!?])/gi, '&lt;'));

/** At most this many characters of an HTML text, never cut inside a tag or an entity. */
export function cutHtml(html: string, length: number) {
  let cut = '';
  for (const [piece] of html.matchAll(/<[^>]*>|&#?\w+;|[\s\S]/gu)) {
    if (cut.length + piece.length > length) break;
    cut += piece;
  }
  return cut;
}

/** What the HTML says without its tags: paragraphs stay apart, list items get a star, links their address. */
export const htmltoPlainText = (html: string) =>
  html
    .replace(/\r?\n/g, ' ')
    .replace(/<(style|script)\b.*?<\/\1>|<!--.*?-->/gi, '')
    .replace(/<a\b[^<>]*?\bhref=["']([^"'?]*)[^<>]*>(.*?)<\/a>/gi, ' $2 $1 ')
    .replace(/<\/(div|ul|p)>/gi, '\n\n')
    .replace(/<\/li>|<br\b[^<>]*>/gi, '\n')
    .replace(/<li\b[^<>]*>/gi, '  *  ')
    .replace(/<[^<>]*>/g, '')
    .replace(/^\s+/gm, '')
    .replace(/ ,/g, ',')
    .replace(/ +/g, ' ')
    .replace(/\n+/g, '\n\n');

/** "paymentAuthor" becomes "Payment author ". */
export function humpToSpace(name: string) {
  const words = name.replace(/[A-Z]/g, ' $&').trim().toLowerCase();
  return `${words.charAt(0).toUpperCase()}${words.slice(1)} `;
}

export const getStringFromArray = (list: unknown[] | Missing) => list?.join(', ') ?? '';

/** The pieces between commas, blanks included. */
export const stringToArray = (text: string | Missing) => (text ? text.split(',') : []);

/** All texts, or the first `count` "and 2 others"; a single one more is not left out. */
export function summarizeList(count: number, texts: string[]) {
  if (texts.length <= count + 1) return texts.join(', ');
  const { and, others } = strings.common;
  return `${texts.slice(0, count).join(', ')} ${and} ${texts.length - count} ${others}`;
}
