/** @jest-environment jsdom */
import { Editor } from '@tiptap/core';
import { actions, extensions, prepareHtml, withoutColours } from './richText';

const open = (html: string) => new Editor({ extensions, content: prepareHtml(html) });

test.each([
  ['a heading', '<h2>Plan</h2><p>Text</p>'],
  ['colours and sizes', '<p><span style="color: red; font-size: 20px;">Text</span></p>'],
  ['looks of a paragraph', '<p style="text-align: center; margin-left: 20px;">Text</p>'],
  ['small letters', '<p>H<sub>2</sub>O, 2<sup>nd</sup></p>'],
  ['a picture', '<p><img src="https://x.test/a.png" alt="Plan" width="20"></p>'],
])('%s survives an edit', (_, html) => {
  const editor = open(html);
  editor.commands.insertContentAt(editor.state.doc.content.size, '<p>More</p>');
  expect(editor.getHTML()).toBe(`${html}<p>More</p>`);
});

test.each([
  ['a script', '<p>Text</p><script>alert(1)</script>', '<p>Text</p>'],
  ['an event', '<p onclick="alert(1)">Text</p>', '<p>Text</p>'],
  ['a frame', '<p>Text</p><iframe src="https://x.test"></iframe>', '<p>Text</p>'],
  ['a link that runs code', '<p><a href="javascript:alert(1)">Text</a></p>', '<p>Text</p>'],
  ['looks that load something', '<p style="background: url(https://x.test)">Text</p>', '<p>Text</p>'],
  ['the layout of the source', '<p>Te</p>\n  <p>xt</p>\n', '<p>Te</p><p>xt</p>'],
  ['but not line breaks of a text', 'Hello\nAnn\n\nBye', '<p>Hello<br>Ann<br><br>Bye</p>'],
])('%s stays out', (_, html, clean) => {
  expect(open(html).getHTML()).toBe(clean);
});

test('a text pasted from a dark page can be read; between editors colours stay', () => {
  const white = '<p style="color: white;">Text</p>';
  const ofEditor = white.replace('<p', '<p data-pm-slice="0 0 []"');
  expect(open(withoutColours(white)).getHTML()).toBe('<p>Text</p>');
  expect(open(withoutColours(ofEditor)).getHTML()).toBe(white);
});

test('a table survives', () => {
  const html = open('<table><tr><td colspan="2" style="color: red">Floor</td></tr></table>').getHTML();
  expect(html).toMatch(/<table.*<td.*color: red.*colspan="2".*Floor/);
});

test('indenting moves a list item or a paragraph, and back', () => {
  const editor = open('<ul><li>One</li><li>Two</li></ul><p>Text</p>');
  const before = editor.getHTML();
  const press = (action: string) => actions[action].run(editor.chain(), editor, '').run();

  editor.commands.setTextSelection(12);
  press('indent');
  expect(editor.getHTML()).toContain('<p>One</p><ul><li><p>Two</p></li></ul>');
  press('outdent');
  editor.commands.setTextSelection(editor.state.doc.content.size - 2);
  press('indent');
  expect(editor.getHTML()).toContain('<blockquote><p>Text</p></blockquote>');
  press('outdent');
  expect(editor.getHTML()).toBe(before);
});
