import { EmailRegex, PhoneRegex, UrlRegex } from './constants';
import {
  cutHtml,
  decodeHTMLEntities,
  htmlToLines,
  htmltoPlainText,
  humpToSpace,
  matches,
  stripHtml,
  summarizeList,
  toHtml,
} from './text';

test.each([
  ['<p>Hello <b>World</b></p><ul><li>One</li><li>Two</li></ul>', 'Hello World\n\n* One\n\n* Two\n\n'],
  ['<style>p { color: red }</style>two\nlines <!-- <b> -->', 'two lines '],
  ['<p>From Jean <jean@plombier.ca></p>', 'From Jean <jean@plombier.ca>\n\n'],
  ['See <a class="x" href="https://a.test/b?c=d">this</a>, please', 'See this https://a.test/b, please'],
])('plain text of %j', (html, text) => {
  expect(htmltoPlainText(html)).toBe(text);
});

test('a message that never ends its tags is read at once', async () => {
  const endless = (text: string) => text.repeat(500_000 / text.length);
  expect(htmltoPlainText(`Hello <a href="${endless('x')}`)).toBe('Hello ');
  expect(htmltoPlainText(`Hello <a ${endless('href="" ')}`)).toBe('Hello ');
  expect(htmlToLines(`Hello ${endless('<li ')}`)).toMatch('Hello');
  // The time limit is for tests that wait.
  await new Promise((go) => setTimeout(go));
});

test.each<[string, string, string?]>([
  // What people write.
  ['Write to Jean <jean@plombier.ca> today', 'Write to Jean &lt;jean@plombier.ca> today'],
  ['Jean &lt;jean@plombier.ca&gt; called', 'Jean &lt;jean@plombier.ca> called'],
  ['see <https://elm.ca/a> or <tel:5145550199> &', 'see &lt;https://elm.ca/a> or &lt;tel:5145550199> &'],
  ['if a<b then close, if a<b and c>d too', 'if a&lt;b then close, if a&lt;b and c>d too'],
  ['a < b, 1<2, I <3 it, a <= b, <?>, <>', 'a &lt; b, 1&lt;2, I &lt;3 it, a &lt;= b, &lt;?>, &lt;>'],
  ['Dear <name>, call <Jean Roy>', 'Dear &lt;name>, call &lt;Jean Roy>'],
  ['one\r\ntwo\nthree', 'one<br />two<br />three', 'one\ntwo\nthree'],
  // What editors and e-mails write.
  ['<P>a <b>bold<br>b</P><hr/><td nowrap>c', '<P>a <b>bold<br>b</P><hr/><td nowrap>c', 'a bold\nbc'],
  ['<a href="/x?a>b"\ntitle=\'<i>\'>link</a>', '<a href="/x?a>b"\ntitle=\'<i>\'>link</a>', 'link'],
  ['<p class=MsoNormal>a<o:p>\xa0</o:p><o:p/></p>', '<p class=MsoNormal>a<o:p>\xa0</o:p><o:p/></p>', 'a\xa0'],
  [
    '<style>p > b {\n}</style>a<script>1<2\n</script>',
    '<style>p > b {\n}</style>a<script>1<2\n</script>',
    'a',
  ],
  [
    '<!DOCTYPE html><meta charset=x><?xml:ns a="b" />a',
    '<!DOCTYPE html><meta charset=x><?xml:ns a="b" />a',
    'a',
  ],
  [
    '<!--[if mso]><p>x</p>\n<![endif]-->a<![if !a]>b',
    '<!--[if mso]><p>x</p>\n<![endif]-->a<![if !a]>b',
    'ab',
  ],
  // Cut off by the server.
  ['<div>a <i>b<style>p {', '<div>a <i>b<style>p {', 'a b'],
  ['a <p class="x" style="margin: 0', 'a <p class="x" style="margin: 0', 'a '],
  ['a<!-- b', 'a<!-- b', 'a'],
])('%j is drawn with all that it says', (text, html, plain = decodeHTMLEntities(text)) => {
  expect(toHtml(text)).toBe(html);
  expect(stripHtml(decodeHTMLEntities(text)).replace(/\r/g, '')).toBe(plain);
});

test.each([
  ['<p>Hello,</p><p>Tom &amp; Jo<br/>come&nbsp;soon</p>', 'Hello,\nTom & Jo\ncome\u00a0soon'],
  ['<ul><li>one</li><li class="x">two</li></ul>', 'one\ntwo'],
  ['&lt;b&gt;bold&lt;/b&gt;', 'bold'],
])('lines of %j', (html, text) => expect(htmlToLines(html)).toBe(text));

test.each([
  ['<p>abc <b>def</b></p>', 7, '<p>abc <b>def</b></p>'],
  ['<p>abc <b>def</b> ghi</p><p>jkl</p>', 6, '<p>abc <b>de...'],
  ['<style>p { margin: 0 }</style><p>abc def</p>', 5, '<style>p { margin: 0 }</style><p>abc d...'],
  ['a &lt; b', 5, 'a ...'],
])('%j, cut after %i characters that people read', (html, length, cut) => {
  expect(cutHtml(html, length)).toBe(cut);
});

test('names and lists in words', () => {
  expect(summarizeList(2, ['a', 'b', 'c'])).toBe('a, b, c');
  expect(summarizeList(2, ['a', 'b', 'c', 'd'])).toBe('a, b and 2 others');
  expect(humpToSpace('paymentAuthor')).toBe('Payment author ');
});

test.each([
  ['ROW', ['Arrow'], true],
  ['elm', ['101', '12 Elm St.'], true],
  ['elise ', ['Élise Roy'], true],
  ['Élise r', ['Elise Roy'], true],
  ['d’am', ["Lucie D'Amours"], true],
  ["l'egl", ['12 rue de l’Église'], true],
  ['elm', ['101', undefined], false],
  [' ', ['101'], true],
])('%j is found in %j: %j', (search, texts, isFound) => {
  expect(matches(search, ...texts)).toBe(isFound);
});

test.each<[string, RegExp, string[], string[]]>([
  [
    'phone numbers',
    PhoneRegex,
    ['514-555-0199', '+1(514)555.0199', '15145550199', '+33612345678'],
    ['514 555 0199', '555-0199', '+1514555019', '+3361'],
  ],
  [
    'e-mail addresses',
    EmailRegex,
    ['ann.lee+home@mail.elm-court.ca', 'a_b@c.com', 'a@b.info', "liam.o'brien@elm.ca"],
    ['a@b', 'a..b@c.com', 'élise@c.ca', 'a'.repeat(50_000)],
  ],
  [
    'web addresses',
    UrlRegex,
    ['https://elm.ca/a b', 'www.elm.ca', 'ftp://a-b.elm.ca'],
    ['elm.ca', 'HTTPS://elm.ca', 'http://.ca', 'www.elm', `http://${'a.'.repeat(50_000)}`],
  ],
])('%s', (_, pattern, good, bad) => {
  expect(good.filter((text) => !pattern.test(text))).toEqual([]);
  expect(bad.filter((text) => pattern.test(text))).toEqual([]);
});
