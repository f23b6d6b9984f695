import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { MultilineInput } from '#/components/forms/MultilineInput';
import { Colors } from '#/components/theme/Colors';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { SecondaryButton } from '#/components/theme/SecondaryButton';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { errorMessage } from '#/network/errors';
import { TicketService } from '../TicketService';
import { Message } from './Message';
import type { MessageProps } from './MessageProps';

/** Where a manager answers one message of the conversation. */
export default function DirectReplyScreen() {
  const { paras } = useRoute<RouteProp<{ DirectReply: { paras: MessageProps } }>>().params;
  const { message, ticket, onRefresh } = paras;
  const loader = useLoader();
  const headerHeight = useHeaderHeight();
  const [messageText, setMessageText] = useState('');
  const close = NavigationManager.panel.goBack;

  const send = async () => {
    loader.start();
    try {
      const data = { referenceMessageId: message.id!, messageText };
      await TicketService.directReplyMessage({ ticketId: ticket.id, data });
      onRefresh?.();
      loader.stop();
      close();
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={{ flex: 1 }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: 'rgb(241, 241, 244)' }}
        contentContainerStyle={{ paddingBottom: 20 }}
      >
        <Message {...paras} showCreatorName showDirectReply={false} hideRecipientsBar />
        <View style={{ margin: 10, padding: 15, borderRadius: 10, backgroundColor: 'white' }}>
          <MultilineInput
            value={messageText}
            onValueChange={setMessageText}
            label={strings.ticketDetail.directReplyTo + message.creatorName}
            borderColor={Colors.MONO_2}
            style={{ minHeight: 130 }}
          />
          <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 10 }}>
            <SecondaryButton title={strings.select.cancel} onPress={close} />
            <PrimaryButton title={strings.common.Send} onPress={send} />
          </View>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
