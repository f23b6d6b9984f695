import { Pressable, View } from 'react-native';
import { Portal } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { Switch } from '#/components/switches/Switch';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import type { Issue } from '../Issue';
import { TicketService } from '../TicketService';

type Props = { ticket: Issue; onDismiss: () => void };

/** How the user hears of news of a ticket. It shows as long as it is mounted. */
export function NotificationDialog({ ticket, onDismiss }: Props) {
  const { updateMeByEmail, updateMeBySms, updateMeByVoice } = ticket;
  const { values, changes, field, isChanged } = useForm({ updateMeByEmail, updateMeBySms, updateMeByVoice });
  const { submit } = useSubmit();

  const { title, options } = strings.ticketChat.notificationDialog;
  const rows = [
    { way: 'updateMeByEmail', ...options.email },
    { way: 'updateMeBySms', ...options.sms },
    { way: 'updateMeByVoice', ...options.voice },
  ] as const;

  const save = async () => {
    if (!isChanged || (await submit(() => TicketService.updateMeNotification(ticket, changes)))) onDismiss();
  };

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss}>
        <Dialog.Title>{title}</Dialog.Title>
        <Dialog.Content>
          {rows.map(({ way, title: name, subTitle }) => {
            const toggle = () => field(way).onValueChange(!values[way]);
            return (
              <Pressable
                key={way}
                onPress={toggle}
                style={{ flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 60 }}
              >
                <Switch label={name} value={values[way]} onValueChange={toggle} />
                <View style={{ flex: 1 }}>
                  <Text style={{ fontWeight: '700' }}>{name}</Text>
                  <Text style={{ fontSize: 14 }}>{subTitle}</Text>
                </View>
              </Pressable>
            );
          })}
          <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 10 }}>
            <SecondaryButton title={strings.select.cancel} onPress={onDismiss} />
            <PrimaryButton title={strings.common.confirm} onPress={save} />
          </View>
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}
