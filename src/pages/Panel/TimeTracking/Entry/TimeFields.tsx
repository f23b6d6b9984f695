import { TouchableOpacity, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { DatePicker } from '#/components/forms/DatePicker';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { WorkSpan } from '../workSpan';
import { changeSpan, endOf } from '../workSpan';

const STEP = 15;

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
  const step = (icon: string, label: string, minutes: number) => (
    <IconButton
      icon={icon}
      size={34}
      iconColor={Colors.governorBay}
      containerColor="transparent"
      accessibilityLabel={label}
      disabled={disabled || minutes >= 24 * 60}
      onPress={() => change({ minutes: Math.max(0, minutes) })}
    />
  );
  return (
    <>
      <DatePicker
        value={span.day}
        onValueChange={(day) => change({ day: day.format('YYYY-MM-DD') })}
        disabled={disabled}
        label={strings.common.date}
      />
      <View
        style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 5 }}
      >
        {step('minus-circle-outline', `-${STEP} min`, span.minutes - STEP)}
        <DatePicker
          mode="time"
          value={span.minutes}
          onValueChange={(minutes) => change({ minutes })}
          render={({ openPicker }) => (
            <TouchableOpacity
              role="button"
              accessibilityLabel={`${texts.hours}: ${numberToHhMm(span.minutes)}`}
              disabled={disabled}
              onPress={openPicker}
            >
              <Text style={{ fontSize: 44, color: disabled ? Colors.grey : Colors.governorBay }}>
                {numberToHhMm(span.minutes)}
              </Text>
            </TouchableOpacity>
          )}
        />
        {step('plus-circle-outline', `+${STEP} min`, span.minutes + STEP)}
      </View>
      {!withoutTimes && (
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <View style={{ flex: 1 }}>
            <DatePicker
              mode="time"
              formTitle={texts.startTime}
              value={span.start}
              onValueChange={(start) => change({ start })}
              disabled={disabled}
            />
          </View>
          <View style={{ flex: 1 }}>
            <DatePicker
              mode="time"
              formTitle={texts.endTime}
              value={endOf(span)}
              onValueChange={(end) => change({ end })}
              disabled={disabled}
            />
          </View>
        </View>
      )}
    </>
  );
}
