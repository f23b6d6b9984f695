import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/dates/DatePicker';
import { Titled } from '#/components/forms/Field';
import { Select } from '#/components/pickOne/Select';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { useToday } from '#/frame/useNow';
import type { TicketPriority } from '../Issue';
import type { PeopleForm } from './peopleForm';

type Props = { form: Form<PeopleForm>; canViewScheduledDate?: boolean };

/** When the work is due and how urgent it is. What is sent later needs no dates; chosen ones stay in sight. */
export function DetailsCard({ form: { values, field, change }, canViewScheduledDate }: Props) {
  const today = useToday();
  const { create } = strings.tickets;
  const { normal, serious, urgent } = strings.tickets.summary;
  const rows = [
    { date: 'dueDate', dateTitle: create.dueDate, time: 'dueTime', timeTitle: create.dueTime },
    {
      date: 'scheduledDate',
      dateTitle: create.scheduledDate,
      time: 'scheduledTime',
      timeTitle: create.scheduledTime,
    },
  ] as const;
  const priorities: { value: TicketPriority; name: string }[] = [
    { value: 'Normal', name: normal },
    { value: 'Serious', name: serious },
    { value: 'Urgent', name: urgent },
  ];

  return (
    <GenericCard title={create.details}>
      {rows
        .slice(0, canViewScheduledDate ? 2 : 1)
        .filter(({ date }) => values.isSendingNow || values[date])
        .map(({ date, dateTitle, time, timeTitle }) => (
          <View key={date} style={{ flexDirection: 'row', gap: 10, marginBottom: 10 }}>
            <View style={{ flex: 1 }}>
              <DatePicker
                formTitle={dateTitle}
                placeholder={dateTitle}
                minDate={today}
                {...field(date)}
                canClear
                onClear={() => change({ [date]: null, [time]: null })}
              />
            </View>
            <View style={{ flex: 1 }}>
              <DatePicker
                mode="time"
                formTitle={timeTitle}
                placeholder={timeTitle}
                disabled={!values[date]}
                {...field(time)}
              />
            </View>
          </View>
        ))}
      <Titled title={create.priority}>
        <Select
          title={create.priority}
          placeholder={create.priority}
          options={priorities}
          {...field('priority')}
          marginTop={0}
        />
      </Titled>
    </GenericCard>
  );
}
