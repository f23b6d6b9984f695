import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { DatePicker } from '#/components/dates/DatePicker';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { WorkSpan } from '../workSpan';
import { changeSpan, endOf } from '../workSpan';
import { DurationInput } from './DurationInput';

type Props = {
  span: WorkSpan;
  onChange: (span: WorkSpan) => void;
  disabled: boolean;
  /** The server made the entry: it has a duration only. */
  withoutTimes?: boolean;
};

/** The day, how long somebody worked, and from when to when: each follows the others. */
export function TimeFields({ span, onChange, disabled, withoutTimes }: Props) {
  const texts = strings.teamTime.timeEntryCreate;
  const change = (changes: Parameters<typeof changeSpan>[1]) => onChange(changeSpan(span, changes, dayjs()));
  const time = (title: string, value: number, onValueChange: (value: number) => void) => (
    <View style={{ flex: 1 }}>
      <DatePicker
        mode="time"
        formTitle={title}
        value={value}
        onValueChange={onValueChange}
        disabled={disabled}
      />
    </View>
  );
  return (
    <>
      <DatePicker
        value={span.day}
        onValueChange={(day) => change({ day: day.format('YYYY-MM-DD') })}
        render={({ openPicker }) => (
          <TouchableOpacity
            accessibilityRole="button"
            disabled={disabled}
            onPress={openPicker}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'center',
              gap: 8,
              minHeight: 44,
              backgroundColor: Colors.MONO_5,
            }}
          >
            <Text style={{ fontWeight: '600' }}>{toDateDisplayFormat(span.day, 'dddd LL')}</Text>
            {!disabled && <Icon source="calendar" size={20} color={Colors.governorBay} />}
          </TouchableOpacity>
        )}
      />
      <DurationInput minutes={span.minutes} onChange={(minutes) => change({ minutes })} disabled={disabled} />
      {!withoutTimes && (
        <View style={{ flexDirection: 'row', gap: 10, marginTop: 10 }}>
          {time(texts.startTime, span.start, (start) => change({ start }))}
          {time(texts.endTime, endOf(span), (end) => change({ end }))}
        </View>
      )}
    </>
  );
}
