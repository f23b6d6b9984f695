import { useHeaderHeight } from '@react-navigation/elements';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { useForm } from '#/frame/useForm';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import { TicketService } from '../TicketService';
import { Message } from './Message';
import { useMessage } from './useMessage';

/** Where a manager answers one message of the conversation. */
export default function DirectReplyScreen() {
  const headerHeight = useHeaderHeight();
  const user = useSelector(userSelectors.getCurrent);
  const { ticket, message, type } = useMessage();
  const { submit } = useSubmit();
  const form = useForm({ text: '' }, { text: (text) => !text.trim() && strings.errors.messageRequired });
  const { value, onValueChange, error } = form.field('text');

  if (!ticket.data || !message) return <NotLoaded {...ticket} />;
  const { id } = ticket.data;
  const send = () =>
    form.isValid() &&
    submit(() => TicketService.directReplyMessage(id, message.id!, value), { closes: true });

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={{ flex: 1 }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: 'rgb(241, 241, 244)' }}
        contentContainerStyle={{ paddingBottom: 20 }}
      >
        <Message
          message={message}
          ticket={ticket.data}
          type={type}
          user={user}
          permissions={ticket.permissions}
          showCreatorName
        />
        <View style={{ margin: 10, padding: 15, borderRadius: 10, backgroundColor: 'white' }}>
          <MultilineInput
            value={value}
            onValueChange={onValueChange}
            errorMessage={error}
            label={strings.ticketDetail.directReplyTo + message.creatorName}
            style={{ minHeight: 130 }}
          />
          <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 10 }}>
            <SecondaryButton title={strings.select.cancel} onPress={NavigationManager.panel.goBack} />
            <PrimaryButton title={strings.common.Send} onPress={send} />
          </View>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
