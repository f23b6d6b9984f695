import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { MessageTemplateFolder } from '../MessageTemplate';
import { TicketService } from '../TicketService';
import { MessageItem } from './MessageItem';

type Params = {
  /** Receives the HTML of the chosen template. */
  updateMessage: (html: string) => void;
  /** Told when the page closes, for openers that hide their editor meanwhile. */
  updateMessageVisibility?: (isVisible: true) => void;
};

/** The company's texts to start a message from, by folder. */
export default function MessageTemplateScreen() {
  const { updateMessage, updateMessageVisibility } =
    useRoute<RouteProp<{ TicketMessageTemplate: Params }>>().params;
  const loader = useLoader();
  const { accent } = useAppTheme().colors;
  const [folders, setFolders] = useState<MessageTemplateFolder[]>([]);

  useEffect(() => {
    loader.start();
    TicketService.fetchMessageTemplates()
      .then((fetched) => setFolders(fetched ?? []))
      .catch(() => {})
      .finally(loader.stop);
    return () => updateMessageVisibility?.(true);
  }, []);

  const pick = (html: string) => {
    updateMessage(html);
    NavigationManager.panel.goBack();
  };

  return (
    <ScrollView style={{ backgroundColor: 'rgb(241, 241, 244)' }}>
      {folders
        .filter(({ messageTemplates }) => messageTemplates.length)
        .map(({ folderId, folderName, messageTemplates }) => (
          <View
            key={folderId}
            style={{ margin: 10, borderRadius: 5, overflow: 'hidden', backgroundColor: 'white' }}
          >
            <Text
              role="heading"
              style={{
                paddingHorizontal: 20,
                paddingVertical: 12,
                backgroundColor: accent,
                color: 'white',
                fontSize: 20,
                fontWeight: '700',
              }}
            >
              {folderName}
            </Text>
            {messageTemplates.map((template, index) => (
              <Fragment key={template.templateId}>
                {index > 0 && <Separator />}
                <MessageItem message={template} onPick={pick} />
              </Fragment>
            ))}
          </View>
        ))}
    </ScrollView>
  );
}
