import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/dates/DatePicker';
import { Titled } from '#/components/forms/Field';
import { Select } from '#/components/pickOne/Select';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { Switch } from '#/components/switches/Switch';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { useToday } from '#/frame/useNow';
import type { PeopleForm } from './peopleForm';
import { frequencies } from './peopleForm';
import { getNextTimeForStartDate } from './sendTime';

/** Whether the ticket goes out now, later, or again and again. */
export function ScheduleCard({ form: { values, field, change } }: { form: Form<PeopleForm> }) {
  const { scheduledTicket: texts, tickets } = strings;
  const { isSendingNow, sendDate, sendTime, isRecurring } = values;
  const today = useToday();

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
                isRequired
                formTitle={texts.sendDate}
                placeholder={texts.sendDate}
                minDate={today}
                {...field('sendDate')}
                onValueChange={(date) =>
                  change(sendTime === null ? { sendDate: date } : getNextTimeForStartDate(sendTime, date))
                }
              />
            </View>
            <View style={{ flex: 1 }}>
              <DatePicker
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
            <Switch label={texts.makeThisARecurringTicket} {...field('isRecurring')} />
            <Text style={{ flex: 1 }}>{texts.makeThisARecurringTicket}</Text>
          </View>
          {isRecurring && (
            <>
              <DatePicker
                isRequired
                formTitle={texts.endDate}
                placeholder={texts.endDate}
                minDate={today}
                {...field('endDate')}
              />
              <View style={{ height: 10 }} />
              <Titled isRequired title={texts.frequency}>
                <Select
                  title={texts.frequency}
                  options={frequencies.map((value) => ({ value, name: strings.frequency[value] }))}
                  {...field('frequency')}
                  marginTop={0}
                />
              </Titled>
            </>
          )}
        </>
      )}
    </GenericCard>
  );
}
