import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/forms/DatePicker';
import { Select } from '#/components/forms/Select';
import { Colors } from '#/components/theme/Colors';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
import { Switch } from '#/components/theme/Switch';
import { Text } from '#/components/theme/Text';
import { TextLabel } from '#/components/theme/TextLabel';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { Frequency, SelectionStep } from '../createForm';
import { getNextTimeForStartDate } from './sendTime';

const frequencies: Frequency[] = [
  'Daily',
  'Weekly',
  'EveryTwoWeeks',
  'EveryFourWeeks',
  'Monthly',
  'EveryTwoMonths',
  'Quarterly',
  'EverySixMonths',
  'Yearly',
];

type Schedule = SelectionStep['scheduledTicketInfo'];

type Props = {
  scheduledTicketInfo: Schedule;
  updateScheduledTicketInfo: (schedule: Schedule) => void;
  /** Missing dates are told. */
  submitted: boolean;
};

/** Whether the ticket goes out now, later, or again and again. */
export function ScheduledTicketCard({ scheduledTicketInfo, updateScheduledTicketInfo, submitted }: Props) {
  const { scheduledTicket: texts, tickets, errors } = strings;
  const { isSendingNow, sendDate, sendTime, isRecurringTicket, endDate, frequency } = scheduledTicketInfo;
  const change = (fields: Partial<Schedule>) =>
    updateScheduledTicketInfo({ ...scheduledTicketInfo, ...fields });
  const missing = (date: Schedule['sendDate']) => (submitted && !date ? errors.fieldRequired : null);

  return (
    <GenericCard title={tickets.create.details}>
      <CustomSegmentedControlTab
        values={[texts.sendNow, texts.sendLater]}
        selectedIndex={isSendingNow ? 0 : 1}
        onTabPress={(index) => change({ isSendingNow: index === 0 })}
        containerStyle={{ width: '100%', marginTop: 5 }}
      />
      {!isSendingNow && (
        <>
          <View style={{ flexDirection: 'row', gap: 10 }}>
            <View style={{ flex: 1 }}>
              <DatePicker
                borderColor={Colors.warmererGrey}
                isRequired
                formTitle={texts.sendDate}
                placeholder={texts.sendDate}
                minDate={dayjs()}
                value={sendDate}
                onValueChange={(date) =>
                  change(sendTime == null ? { sendDate: date } : getNextTimeForStartDate(sendTime, date))
                }
                error={missing(sendDate)}
              />
            </View>
            <View style={{ flex: 1 }}>
              <DatePicker
                borderColor={Colors.warmererGrey}
                mode="time"
                formTitle={texts.sendTime}
                placeholder={texts.sendTime}
                minuteInterval={15}
                value={sendTime}
                onValueChange={(time) => change(getNextTimeForStartDate(time, sendDate))}
              />
            </View>
          </View>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 15 }}>
            <Switch
              label={texts.makeThisARecurringTicket}
              value={isRecurringTicket}
              onValueChange={(value) => change({ isRecurringTicket: value })}
            />
            <Text style={{ flex: 1 }}>{texts.makeThisARecurringTicket}</Text>
          </View>
          {isRecurringTicket && (
            <>
              <DatePicker
                borderColor={Colors.warmererGrey}
                isRequired
                formTitle={texts.endDate}
                placeholder={texts.endDate}
                minDate={dayjs()}
                value={endDate}
                onValueChange={(date) => change({ endDate: date })}
                error={missing(endDate)}
              />
              <View style={{ height: 10 }} />
              <TextLabel isRequired title={texts.frequency} />
              <Select
                borderColor={Colors.warmererGrey}
                title={texts.frequency}
                options={frequencies.map((value) => ({ value, name: strings.frequency[value] }))}
                value={frequency}
                onValueChange={(value) => change({ frequency: value })}
                marginTop={0}
              />
            </>
          )}
        </>
      )}
    </GenericCard>
  );
}
