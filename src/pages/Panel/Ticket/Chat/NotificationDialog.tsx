import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { Dialog, Portal } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { SecondaryButton } from '#/components/theme/SecondaryButton';
import { Switch } from '#/components/theme/Switch';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { errorMessage } from '#/network/errors';
import { QUEUED } from '#/network/NetworkService';
import type { Issue, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { ticketDetailActions } from '../ticketDetailSlice';

type Props = { ticket: Issue; type: TicketType; onDismiss: () => void };

/** How the user hears of news of a ticket. It shows as long as it is mounted. */
export function NotificationDialog({ ticket, type, onDismiss }: Props) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { updateMeByEmail, updateMeBySms, updateMeByVoice } = ticket;
  const [ways, setWays] = useState({ updateMeByEmail, updateMeBySms, updateMeByVoice });

  const { title, options } = strings.ticketChat.notificationDialog;
  const rows = [
    { way: 'updateMeByEmail', ...options.email },
    { way: 'updateMeBySms', ...options.sms },
    { way: 'updateMeByVoice', ...options.voice },
  ] as const;

  const save = async () => {
    onDismiss();
    try {
      const answer = await TicketService.updateMeNotification(ticket.id, ways);
      await new DataService(Ticket(type)).updateDetails(ticket.id, ways);
      dispatch(ticketDetailActions.setTicketUpdated(ticket.id, true));
      if (answer === QUEUED) loader.setStatus(STATUS.SUCCESS, 0, strings.offline.action);
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss}>
        <Dialog.Title>{title}</Dialog.Title>
        <Dialog.Content>
          {rows.map(({ way, title: name, subTitle }) => {
            const toggle = () => setWays({ ...ways, [way]: !ways[way] });
            return (
              <Pressable
                key={way}
                onPress={toggle}
                style={{ flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 60 }}
              >
                <Switch label={name} value={ways[way]} onValueChange={toggle} />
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
