import { GenericCard } from '#/components/cards/GenericCard';
import { CheckBoxItem } from '#/components/switches/CheckBoxItem';
import { strings } from '#/core/texts/strings';
import type { Channel } from './ticketForm';

const channels: Channel[] = ['email', 'sms', 'voice'];

type Props = { value: Channel[]; onValueChange: (channels: Channel[]) => void };

/** The ways in which somebody hears of the ticket. */
export function NotificationsCard({ value, onValueChange }: Props) {
  return (
    <GenericCard title={strings.tickets.create.notifications}>
      {channels.map((channel) => {
        const isChecked = value.includes(channel);
        return (
          <CheckBoxItem
            key={channel}
            option={{ value: channel, name: strings.ticketChat.notificationDialog.options[channel] }}
            isChecked={isChecked}
            withSubTitle
            callBackHandler={() =>
              onValueChange(isChecked ? value.filter((one) => one !== channel) : [...value, channel])
            }
          />
        );
      })}
    </GenericCard>
  );
}
