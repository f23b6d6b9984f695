import type { RouteProp } from '@react-navigation/native';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { PageFrame } from '#/components/forms/PageFrame';
import { SaveBtn } from '#/components/headers/SaveBtn';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { decodeHTMLEntities } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { closePage } from '#/frame/navigationRef';
import { useLeaveQuestion } from '#/frame/useForm';
import type { RichTextAction, RichTextHandle } from './RichTextEditor';
import { RichTextEditor } from './RichTextEditor';

type Params = {
  /** HTML. */
  message?: string | null;
  title?: string;
  canUseTemplate?: boolean;
  /** Receives the message as HTML; closing the page without saving calls nothing. */
  onSave: (html: string) => void;
};

/** The page on which a formatted message is written. */
export default function MessageModal() {
  const navigation = useNavigation();
  const { key, params } = useRoute<RouteProp<{ MessageModal: Params }>>();
  const { title = strings.inquiryDetail.messageToLead.messageToLead, canUseTemplate, onSave } = params;
  // The editor reads its text once; an inserted template needs a new one.
  const [start, setStart] = useState({ html: params.message ?? '', version: 0 });
  const [isChanged, setIsChanged] = useState(false);
  const editor = useRef<RichTextHandle>(null);
  useLeaveQuestion(isChanged);

  useLayoutEffect(() => {
    const save = async () => {
      if (!editor.current) return;
      onSave(await editor.current.getHtml());
      closePage(key);
    };
    navigation.setOptions({ title, headerRight: () => <SaveBtn onSave={save} /> });
  }, [navigation, title, onSave]);

  const pickTemplate = () => {
    editor.current?.blur();
    NavigationManager.panel.push('TicketMessageTemplate', {
      updateMessage: async (template: string) => {
        const current = await editor.current?.getHtml();
        setStart(({ version }) => ({
          html: (current ? `${current}\n` : '') + decodeHTMLEntities(template),
          version: version + 1,
        }));
        setIsChanged(true);
      },
    });
  };

  return (
    <PageFrame hasToolbar style={{ backgroundColor: 'white' }}>
      <RichTextEditor
        key={start.version}
        ref={editor}
        html={start.html}
        label={title}
        actions={constants.RichInputActions as RichTextAction[]}
        onChange={(html) => setIsChanged(html !== (params.message ?? ''))}
      >
        {canUseTemplate && (
          <TouchableRipple role="button" onPress={pickTemplate} style={{ padding: 10, paddingLeft: 15 }}>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
              <Icon source="message-text-outline" size={22} color={Colors.green_1} />
              <Text style={{ color: Colors.green_1 }}>{strings.tickets.create.insertTemplate}</Text>
            </View>
          </TouchableRipple>
        )}
      </RichTextEditor>
    </PageFrame>
  );
}
