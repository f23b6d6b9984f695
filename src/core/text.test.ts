import { EmailRegex, PhoneRegex, UrlRegex } from './constants';
import { htmltoPlainText, humpToSpace, stripHtml, summarizeList } from './text';

test.each([
  ['<p>Hello <b>World</b></p><ul><li>One</li><li>Two</li></ul>', 'Hello World\n\n* One\n\n* Two\n\n'],
  ['<style>p { color: red }</style>two\nlines <!-- <b> -->', 'two lines '],
  ['See <a class="x" href="https://a.test/b?c=d">this</a>, please', 'See this https://a.test/b, please'],
])('plain text of %j', (html, text) => {
  expect(htmltoPlainText(html)).toBe(text);
});

test('stripped tags leave line breaks and other angle brackets', () => {
  expect(stripHtml('a<BR class="x"/>b <i>1 < 2</i>')).toBe('a\nb 1 < 2');
});

test('names and lists in words', () => {
  expect(summarizeList(2, ['a', 'b', 'c'])).toBe('a, b, c');
  expect(summarizeList(2, ['a', 'b', 'c', 'd'])).toBe('a, b and 2 others');
  expect(humpToSpace('paymentAuthor')).toBe('Payment author ');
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
