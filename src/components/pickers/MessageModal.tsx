import type { RouteProp } from '@react-navigation/native';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import type { RichTextAction, RichTextHandle } from '#/components/pickers/RichTextEditor';
import { RichTextEditor } from '#/components/pickers/RichTextEditor';
import { Colors } from '#/components/theme/Colors';
import { SaveBtn } from '#/components/theme/SaveBtn';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { decodeHTMLEntities } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

type Params = {
  /** HTML. */
  message?: string | null;
  title?: string;
  canUseTemplate?: boolean;
  /** Receives the message as HTML; closing the page without saving calls nothing. */
  onSave: (html: string) => void;
};

/** The page on which a formatted message is written. */
export function MessageModal() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ MessageModal: Params }>>();
  const { title = strings.inquiryDetail.messageToLead.messageToLead, canUseTemplate, onSave } = params;
  const [message, setMessage] = useState(params.message ?? '');
  // The editor makes place for the templates, and begins anew with what was inserted.
  const [messageVisible, setMessageVisible] = useState(true);
  const editor = useRef<RichTextHandle>(null);

  useLayoutEffect(() => {
    const save = async () => {
      if (!editor.current) return;
      onSave(await editor.current.getHtml());
      NavigationManager.panel.goBack();
    };
    navigation.setOptions({ title, headerRight: () => <SaveBtn onSave={save} /> });
  }, [navigation, title, onSave]);

  const pickTemplate = async () => {
    setMessage((await editor.current?.getHtml()) ?? message);
    setMessageVisible(false);
    NavigationManager.panel.push('TicketMessageTemplate', {
      updateMessage: (template: string) =>
        setMessage((current) => (current && `${current}\n`) + decodeHTMLEntities(template)),
      updateMessageVisibility: setMessageVisible,
    });
  };

  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      keyboardVerticalOffset={100}
      style={{ flex: 1, backgroundColor: 'white' }}
    >
      {messageVisible && (
        <RichTextEditor
          ref={editor}
          html={message}
          label={title}
          actions={constants.RichInputActions as RichTextAction[]}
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
      )}
    </KeyboardAvoidingView>
  );
}
