import { sanitize } from './sanitize';

test.each([
  ['<p>Is it <b>free</b>?</p><p>Tom &amp; Jo</p>', 'Is it free? Tom & Jo'],
  ['&lt;p&gt;Hello&lt;/p&gt;', 'Hello'],
  ['<p><br /></p>\n', ''],
  ['&amp;nbsp;', '\u00a0'],
  [null, ''],
])('%s reads "%s"', (html, text) => expect(sanitize(html)).toBe(text));
