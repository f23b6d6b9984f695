import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { Separator } from '#/components/labels/Separator';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { NavigationManager } from '#/frame/NavigationManager';
import { useAnswer } from '#/frame/useAnswer';
import { TicketService } from '../TicketService';
import { TemplateItem } from './TemplateItem';

type Params = {
  /** Receives the HTML of the chosen template. */
  updateMessage: (html: string) => void;
  /** Told when the page closes, for openers that hide their editor meanwhile. */
  updateMessageVisibility?: (isVisible: true) => void;
};

/** The company's texts to start a message from, by folder. */
export default function TemplateScreen() {
  const { updateMessage, updateMessageVisibility } =
    useRoute<RouteProp<{ TicketMessageTemplate: Params }>>().params;
  const { accent } = useAppTheme().colors;
  const templates = useAnswer(TicketService.fetchMessageTemplates);
  useEffect(() => () => updateMessageVisibility?.(true), []);

  const pick = (html: string) => {
    updateMessage(html);
    NavigationManager.panel.goBack();
  };

  if (!templates.answer) return <NotLoaded {...templates} />;
  return (
    <ScrollView style={{ backgroundColor: 'rgb(241, 241, 244)' }}>
      {templates.answer.map(
        ({ folderId, folderName, messageTemplates }) =>
          !!messageTemplates?.length && (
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
                  <TemplateItem message={template} onPick={pick} />
                </Fragment>
              ))}
            </View>
          ),
      )}
    </ScrollView>
  );
}
