'use dom';

import { Placeholder } from '@tiptap/extensions';
import { EditorContent, useEditor } from '@tiptap/react';
import { IS_DOM, useDOMImperativeHandle } from 'expo/dom';
import type { Ref } from 'react';
import { useRef } from 'react';
import { fontFiles } from '#/components/theme/fontFiles';
import { actions, extensions, prepareHtml, withoutColours } from './richText';

/** None of them is there while the web view of a phone loads. */
// Not an interface: the bridge to the web view takes plain records of functions.
export type RichTextCommands = {
  run?: (action: any, value: any) => void;
  focus?: () => void;
  blur?: () => void;
};

type Props = {
  ref: Ref<RichTextCommands>;
  html: string;
  placeholder: string;
  label: string;
  onChange: (html: string) => Promise<void>;
  /** Receives the actions whose format is in force at the cursor. */
  onFormats: (active: string[]) => Promise<void>;
  onFocus: () => Promise<void>;
  onReady: () => Promise<void>;
  /** Of the web view. */
  dom?: {
    style?: object;
    hideKeyboardAccessoryView?: boolean;
    onContentProcessDidTerminate?: () => void;
    onRenderProcessGone?: () => void;
  };
};

// The web view of a phone knows none of the app's fonts.
const look = `
  @font-face { font-family: MuktaMahee; font-weight: 400; src: url("${fontFiles['MuktaMahee-Regular']}"); }
  @font-face { font-family: MuktaMahee; font-weight: 700; src: url("${fontFiles['MuktaMahee-Bold']}"); }
  body { margin: 0; }
  .rich-text { height: ${IS_DOM ? '100vh' : '100%'}; width: 100%; overflow: auto; font: 16px/1.4 MuktaMahee, sans-serif; color: #3A3A56; }
  .rich-text .tiptap { min-height: 100%; box-sizing: border-box; padding: 15px; outline: none; overflow-wrap: anywhere; }
  .rich-text :is(p, h1, h2, h3, h4, ul, ol, blockquote) { margin-top: 0; margin-bottom: 8px; }
  .rich-text blockquote { margin-left: 24px; margin-right: 0; }
  .rich-text table { border-collapse: collapse; margin-bottom: 8px; }
  .rich-text :is(td, th) { border: 1px solid #BFBFD5; padding: 4px 8px; vertical-align: top; }
  .rich-text img { max-width: 100%; }
  .rich-text a { color: #2E31A4; }
  .rich-text .is-editor-empty:first-child::before {
    content: attr(data-placeholder); float: left; height: 0; color: #6C6C88; pointer-events: none;
  }
`;

/** The text itself; phones show it in a web view. */
export default function RichTextArea({
  ref,
  html,
  placeholder,
  label,
  onChange,
  onFormats,
  onFocus,
  onReady,
}: Props) {
  const start = useRef('');
  const formats = useRef('');

  const editor = useEditor({
    extensions: [...extensions, Placeholder.configure({ placeholder })],
    content: prepareHtml(html),
    editorProps: {
      attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': label },
      transformPastedHTML: withoutColours,
    },
    onCreate: ({ editor }) => {
      start.current = editor.getHTML();
      onReady();
    },
    onUpdate: ({ editor }) => {
      const edited = editor.getHTML();
      // An edit that was taken back leaves the text as it came.
      onChange(edited === start.current ? html : editor.isEmpty ? '' : edited);
    },
    onTransaction: ({ editor }) => {
      const active = Object.keys(actions).filter((name) => {
        const { active } = actions[name];
        return active && editor.isActive(active as string);
      });
      if (active.join() === formats.current) return;
      formats.current = active.join();
      onFormats(active);
    },
    onFocus: () => void onFocus(),
  });

  useDOMImperativeHandle(
    ref,
    () => ({
      run: (action, value) => {
        if (editor) actions[action].run(editor.chain().focus(), editor, value).run();
      },
      focus: () => editor?.commands.focus(),
      blur: () => editor?.commands.blur(),
    }),
    [editor],
  );

  return (
    <>
      <style>{look}</style>
      <EditorContent editor={editor} className="rich-text" />
    </>
  );
}
