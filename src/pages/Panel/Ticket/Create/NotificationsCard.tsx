import { GenericCard } from '#/components/cards/GenericCard';
import { CheckBoxItem } from '#/components/pickers/CheckBoxItem';
import { strings } from '#/core/texts/strings';
import type { Channel } from '../createForm';

const channels: Channel[] = ['email', 'sms', 'voice'];

type Props = { selectedOptions: Channel[]; onSelectedOptionsChange: (channels: Channel[]) => void };

/** The ways in which somebody hears of the ticket. */
export function NotificationsCard({ selectedOptions, onSelectedOptionsChange }: Props) {
  return (
    <GenericCard title={strings.tickets.create.notifications}>
      {channels.map((channel) => {
        const isChecked = selectedOptions.includes(channel);
        const others = selectedOptions.filter((one) => one !== channel);
        return (
          <CheckBoxItem
            key={channel}
            option={{ value: channel, name: strings.ticketChat.notificationDialog.options[channel] }}
            isChecked={isChecked}
            withSubTitle
            callBackHandler={() => onSelectedOptionsChange(isChecked ? others : [...others, channel])}
          />
        );
      })}
    </GenericCard>
  );
}
