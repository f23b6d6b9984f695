import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { CoverageInformationModal } from './CoverageInformationModal';
import { HtmlRenderer } from './HtmlRenderer';
import { HtmlText } from './HtmlText';
import { RichTextCard } from './RichTextCard';
import type { RichTextAction, RichTextHandle } from './RichTextEditor';
import { RichTextEditor } from './RichTextEditor';

const html = [
  '<h3>Spring cleaning</h3>',
  '<p>Dear tenants, the <b>garage</b> closes on <span style="color: #cf3131">Monday</span>.</p>',
  '<ul><li><p>Move your car</p></li><li><p>Keep the <u>door</u> shut</p></li></ul>',
  '<table><tr><td>Floor</td><td>Day</td></tr><tr><td>1</td><td>Monday</td></tr></table>',
  '<p>See <a href="https://example.com">the plan</a>.</p><script>alert(1)</script>',
].join('\n');

const longText =
  'The heater <b>rattles</b> &amp; leaks. It began on Monday night, and since then nobody has slept well.';

export default function RichTextSamples() {
  const editor = useRef<RichTextHandle>(null);
  const [text, setText] = useState(html);
  const [isOpen, setIsOpen] = useState(false);
  const { save, Details } = strings.common;

  return (
    <>
      <Sample
        name="RichTextEditor"
        when="A formatted text inside a form; here with every action, then with few on top."
      >
        <View style={{ height: 300, borderWidth: 1, borderColor: Colors.warmererGrey }}>
          <RichTextEditor
            ref={editor}
            html={html}
            label={Details}
            actions={constants.RichInputActions as RichTextAction[]}
          />
        </View>
        <SecondaryButton
          title={save}
          onPress={async () => setText((await editor.current?.getHtml()) ?? '')}
        />
        <View style={{ height: 120, borderWidth: 1, borderColor: Colors.warmererGrey }}>
          <RichTextEditor
            placeholder={strings.tickets.create.placeholder}
            actions={['bold', 'italic', 'bulletedList', 'numberedList', 'link']}
            isToolbarOnTop
            toolbarStyle={{ height: 40, backgroundColor: 'white' }}
          />
        </View>
      </Sample>
      <Sample name="HtmlRenderer" when="Shows such a text, and any other HTML.">
        <HtmlRenderer html={text} />
      </Sample>
      <Sample name="HtmlText" when="A long text of somebody’s, which opens at a tap.">
        <HtmlText canCollapse textLimit={60}>
          {longText}
        </HtmlText>
      </Sample>
      <Sample name="MessageModal" when="A page for a formatted message or note.">
        <SecondaryButton
          title={strings.inquiryDetail.messageToLead.messageToLead}
          onPress={() =>
            NavigationManager.panel.push('MessageModal', {
              message: text,
              canUseTemplate: true,
              onSave: setText,
            })
          }
        />
      </Sample>
      <Sample
        name="RichTextCard"
        when="A form’s notes or message, with the way to that page. Its button alone is AddRichTextButton."
      >
        <RichTextCard title={Details} message={text} updateMessage={setText} />
      </Sample>
      <Sample name="CoverageInformationModal" when="Explains something at length.">
        <SecondaryButton title={Details} onPress={() => setIsOpen(true)} />
      </Sample>
      <CoverageInformationModal
        visible={isOpen}
        close={() => setIsOpen(false)}
        modalTitle={Details}
        modalContent={html}
      />
    </>
  );
}
