import type { ChainedCommands, Editor } from '@tiptap/core';
import { Extension } from '@tiptap/core';
import { Image } from '@tiptap/extension-image';
import { Subscript } from '@tiptap/extension-subscript';
import { Superscript } from '@tiptap/extension-superscript';
import { TableKit } from '@tiptap/extension-table';
import { TextAlign } from '@tiptap/extension-text-align';
import { TextStyle } from '@tiptap/extension-text-style';
import { StarterKit } from '@tiptap/starter-kit';
import { allowedAddresses } from './allowedAddresses';

/** What a press on a button of the toolbar does, and what tells that its format is in force. */
type Action = {
  run: (chain: ChainedCommands, editor: Editor, value: string) => ChainedCommands;
  active?: string | Record<string, string>;
};

const align = (textAlign: string): Action => ({
  run: (chain) => chain.setTextAlign(textAlign),
  active: { textAlign },
});

export const actions: Record<string, Action> = {
  bold: { run: (chain) => chain.toggleBold(), active: 'bold' },
  italic: { run: (chain) => chain.toggleItalic(), active: 'italic' },
  underline: { run: (chain) => chain.toggleUnderline(), active: 'underline' },
  strikethrough: { run: (chain) => chain.toggleStrike(), active: 'strike' },
  bulletedList: { run: (chain) => chain.toggleBulletList(), active: 'bulletList' },
  numberedList: { run: (chain) => chain.toggleOrderedList(), active: 'orderedList' },
  indent: {
    run: (chain, editor) =>
      editor.isActive('listItem') ? chain.sinkListItem('listItem') : chain.wrapIn('blockquote'),
  },
  outdent: {
    run: (chain, editor) =>
      editor.isActive('listItem') ? chain.liftListItem('listItem') : chain.lift('blockquote'),
  },
  alignLeft: align('left'),
  alignCenter: align('center'),
  alignRight: align('right'),
  justify: align('justify'),
  subscript: { run: (chain) => chain.toggleSubscript(), active: 'subscript' },
  link: {
    run: (chain, editor, href) => {
      if (!href) return chain.extendMarkRange('link').unsetLink();
      if (!editor.state.selection.empty) return chain.setLink({ href });
      return chain.insertContent({ type: 'text', text: href, marks: [{ type: 'link', attrs: { href } }] });
    },
    active: 'link',
  },
};

const keptStyles = [
  'color',
  'background-color',
  'font-size',
  'font-family',
  'font-weight',
  'font-style',
  'line-height',
  'text-indent',
  'text-transform',
  'vertical-align',
  'list-style-type',
  ...['margin', 'padding'].flatMap((space) =>
    ['top', 'right', 'bottom', 'left'].map((side) => `${space}-${side}`),
  ),
  'width',
  'height',
  'border',
  'border-collapse',
];

/** Keeps the looks that a text brings along and the toolbar does not know. */
const OwnLooks = Extension.create({
  name: 'ownLooks',
  addGlobalAttributes: () => [
    {
      types: '*',
      attributes: {
        style: {
          default: null,
          parseHTML: (element) => {
            const { style } = element;
            if (!style.color && element.hasAttribute('color')) style.color = element.getAttribute('color')!;
            const kept = keptStyles.filter((name) => style.getPropertyValue(name));
            return kept.map((name) => `${name}: ${style.getPropertyValue(name)}`).join('; ') || null;
          },
        },
      },
    },
  ],
});

/** Shows only pictures from allowed places, but keeps the others in the text. */
const Picture = Image.extend({
  addNodeView:
    () =>
    ({ HTMLAttributes: { src, ...attributes } }) => {
      const dom = document.createElement('img');
      for (const [name, value] of Object.entries(attributes))
        if (value != null) dom.setAttribute(name, value);
      if (allowedAddresses.src(src)) dom.src = src;
      return { dom };
    },
}).configure({ inline: true, allowBase64: true });

/** Everything that a text may hold. What none of these knows, such as a script, a frame or an event, stays out. */
export const extensions = [
  StarterKit.configure({
    trailingNode: false,
    link: { openOnClick: false, autolink: false, isAllowedUri: allowedAddresses.href },
  }),
  TextStyle.extend({
    parseHTML() {
      return [...(this.parent?.() ?? []), { tag: 'font', consuming: false }];
    },
  }),
  TextAlign.configure({ types: ['heading', 'paragraph', 'tableCell', 'tableHeader'] }),
  Subscript,
  Superscript,
  Picture,
  TableKit,
  OwnLooks,
];

/** A pasted text takes the colours of the editor: one from a dark page is white. Between editors they stay. */
export function withoutColours(html: string) {
  if (html.includes('data-pm-slice')) return html;
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const element of body.querySelectorAll<HTMLElement>('[style], [color]')) {
    element.removeAttribute('color');
    element.style.color = '';
    element.style.background = '';
  }
  return body.innerHTML;
}

const isInline = (node: Node | null) =>
  !!node && !/^(P|DIV|UL|OL|LI|TABLE|H[1-6]|HR|BLOCKQUOTE|PRE|BR)$/.test(node.nodeName);

/** Line breaks of a plain text count, as wherever the app shows it; those between paragraphs only lay out the source. */
export function prepareHtml(html: string) {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  const walker = document.createTreeWalker(body, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  for (const text of texts) {
    const lines = text.data.split(/[ \t]*\r?\n[ \t]*/);
    if (!lines[0] && !isInline(text.previousSibling)) lines.shift();
    if (!lines.at(-1) && !isInline(text.nextSibling)) lines.pop();
    text.replaceWith(
      ...lines.flatMap((line, index) => (index ? [document.createElement('br'), line] : line)),
    );
  }
  return body.innerHTML;
}
