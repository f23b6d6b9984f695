import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/forms/DatePicker';
import { Select } from '#/components/forms/Select';
import { Colors } from '#/components/theme/Colors';
import { TextLabel } from '#/components/theme/TextLabel';
import { dayjs } from '#/core/dates';
import type { SelectValue } from '#/core/records/SelectValue';
import { strings } from '#/core/texts/strings';
import type { SelectionStep } from '../createForm';

type Details = SelectionStep['detailData'];

type Props = {
  detailData: Details;
  updateDetailData: (details: Details) => void;
  /** What is sent later has no dates yet. */
  isSendingNow: boolean;
  canViewScheduledDate?: boolean;
};

/** When the work is due and how urgent it is. */
export function DetailsCard({ detailData, updateDetailData, isSendingNow, canViewScheduledDate }: Props) {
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
  const priorities: SelectValue<Details['priority']>[] = [
    { value: 'Normal', name: normal },
    { value: 'Serious', name: serious },
    { value: 'Urgent', name: urgent },
  ];
  const change = (fields: Details) => updateDetailData({ ...detailData, ...fields });

  return (
    <GenericCard title={create.details}>
      {isSendingNow &&
        rows.slice(0, canViewScheduledDate ? 2 : 1).map(({ date, dateTitle, time, timeTitle }) => (
          <View key={date} style={{ flexDirection: 'row', gap: 10, marginBottom: 10 }}>
            <View style={{ flex: 1 }}>
              <DatePicker
                borderColor={Colors.warmererGrey}
                formTitle={dateTitle}
                placeholder={dateTitle}
                minDate={dayjs()}
                value={detailData[date]}
                onValueChange={(value) => change({ [date]: value })}
                canClear
                onClear={() => change({ [date]: null, [time]: null })}
              />
            </View>
            <View style={{ flex: 1 }}>
              <DatePicker
                borderColor={Colors.warmererGrey}
                mode="time"
                formTitle={timeTitle}
                placeholder={timeTitle}
                disabled={!detailData[date]}
                value={detailData[time]}
                onValueChange={(value) => change({ [time]: value })}
              />
            </View>
          </View>
        ))}
      <TextLabel title={create.priority} />
      <Select
        borderColor={Colors.warmererGrey}
        title={create.priority}
        placeholder={create.priority}
        options={priorities}
        value={detailData.priority}
        onValueChange={(priority) => change({ priority })}
        marginTop={0}
      />
    </GenericCard>
  );
}
