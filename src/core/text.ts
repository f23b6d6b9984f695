import { decodeHTML } from 'entities/decode';
import { memoize, unescape as unescapeHtml } from 'es-toolkit';
import { strings } from './texts/strings';

type Missing = null | undefined;

/** "&amp;" becomes "&". */
export const decodeHTMLEntities = (text: string) => decodeHTML(text);

/** Tags that texts are formatted with. Whatever is not named here is never drawn, nor is what it holds. */
export const formattingTags = new Set(
  (
    'html body div p span br hr a img b strong i em u s strike del ins mark small big sub sup font center q cite ' +
    'abbr code pre blockquote address h1 h2 h3 h4 h5 h6 ul ol li dl dt dd table caption thead tbody tfoot tr th td ' +
    'article section main header footer figure figcaption'
  ).split(' '),
);

const markup = new RegExp(
  [
    '<!--[^]*?(?:-->|$)',
    '<(style|script)\\b[^]*?(?:</\\1>|$)',
    '<[!?]\\[?[a-z][^<>]*>',
    // A tag that the server has cut off.
    `<[a-z][\\w:-]*\\s[^<>=]*=["'][^<>]*$`,
    // A tag: attributes with values, one without, or none.
    `</?([a-z][\\w:-]*)(?:\\s[^<>"'=]*=(?:"[^"]*"|'[^']*'|[^<>"'])*|(?:\\s+[\\w:-]+)?\\s*)/?>`,
  ].join('|'),
  'gi',
);

/**
 * Goes through a text with markup. A "<" without a tag's form is a character, as in "a < b" or "<ann@elm.ca>";
 * so is one before an unknown word that nothing closes: "<name>" would hide all that follows.
 */
function mapHtml(html: string, onText: (text: string) => string, onMarkup: (piece: string) => string) {
  const closed = new Set(Array.from(html.matchAll(/<\/([a-z][\w:-]*)/gi), ([, tag]) => tag.toLowerCase()));
  let result = '';
  let end = 0;
  for (const { 0: piece, 2: name = '', index } of html.matchAll(markup)) {
    const tag = name.toLowerCase();
    const isKnown = !tag || formattingTags.has(tag) || /^(meta|link|base|input|wbr|col)$/.test(tag);
    if (!isKnown && !closed.has(tag) && !piece.endsWith('/>')) continue;
    result += onText(html.slice(end, index)) + onMarkup(piece);
    end = index + piece.length;
  }
  return result + onText(html.slice(end));
}

/** Drops all markup; a line-break tag becomes a line break. */
export const stripHtml = (html: string) =>
  mapHtml(
    html,
    (text) => text,
    (piece) => (/^<br\b/i.test(piece) ? '\n' : ''),
  );

export const newlineToHtml = (text: string) => text.replace(/\r\n|\n|\r/g, '<br />');

/** A text with markup, made ready to be drawn: its line breaks stay, and so does every "<" that is a character. */
export const toDrawable = (html: string) =>
  mapHtml(
    html,
    (text) => newlineToHtml(text.replaceAll('<', '&lt;')),
    (piece) => piece,
  );

/** The same for texts of the server that come with their markup encoded. */
export const toHtml = (text: string) => toDrawable(decodeHTMLEntities(text));

/**
 * An HTML text up to this many characters and "...", or all of it when it is not longer. Only what people read counts:
 * some e-mails begin with pages of styles.
 */
export function cutHtml(html: string, length: number) {
  let left = length;
  const cut = mapHtml(
    html,
    (text) => {
      let start = '';
      for (const [piece] of text.matchAll(/&#?\w+;|[\s\S]/gu)) {
        left -= piece.length;
        if (left < 0) break;
        start += piece;
      }
      return start;
    },
    (piece) => (left > 0 ? piece : ''),
  );
  return left < 0 ? `${cut}...` : html;
}

/** A message as plain text: paragraphs and the points of a list begin on a new line. Escaped markup is markup too. */
export const htmlToLines = (html: string) =>
  decodeHTMLEntities(stripHtml(unescapeHtml(html).replace(/<li\b[^<>]*>|<\/(p|div)>/gi, '\n'))).trim();

function linkToText(link: string, attributes: string, text: string) {
  const [, address] = /\bhref=["']([^"'?]*)/i.exec(attributes) ?? [];
  return address === undefined ? link : ` ${text} ${address} `;
}

/** What the HTML says without its tags: paragraphs stay apart, list items get a star, links their address. */
export const htmltoPlainText = (html: string) =>
  stripHtml(
    html
      .replace(/\r?\n/g, ' ')
      // No piece of it reads on past the next link: a stranger's message could stop the app for minutes.
      .replace(/<a\b([^<>]*)>((?:(?!<a\b).)*?)<\/a>/gi, linkToText)
      .replace(/<\/(div|ul|p)>/gi, '\n\n')
      .replace(/<\/li>/gi, '\n')
      .replace(/<li\b[^<>]*>/gi, '  *  '),
  )
    .replace(/^\s+/gm, '')
    .replace(/ ,/g, ',')
    .replace(/ +/g, ' ')
    .replace(/\n+/g, '\n\n');

/**
 * As people search: without case and accents, nor the blank that phone keyboards add to a word. The apostrophe is
 * straight, as computers write it; iPhones curve it.
 */
export function plain(text: unknown) {
  const lower = String(text ?? '')
    .toLowerCase()
    .trim();
  // Phones take long to look for accents.
  if (!/[^ -~]/.test(lower)) return lower;
  return lower
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[‘’]/g, "'");
}

/** Every letter of a search goes through all names of a list, which may be thousands. */
const plainName = memoize(plain);

/** Whether one of the names holds what is searched, anywhere. */
export function matches(search: string, ...names: (string | null | undefined)[]) {
  const wanted = plainName(search);
  return names.some((name) => name != null && plainName(name).includes(wanted));
}

/** What a text of the server says, where no markup can be drawn. */
export const toPlainText = (text: string) => decodeHTMLEntities(htmltoPlainText(toHtml(text))).trim();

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
