import { View } from 'react-native';
import { DatePicker } from '#/components/dates/DatePicker';
import type { DateInput, Dayjs } from '#/core/dates';
import { readDate } from '#/core/dates';
import { dateToTime } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/dialogs';

type Props = {
  dateTitle: string;
  timeTitle: string;
  placeholder: string;
  value?: string | null;
  minDate?: DateInput;
  disabled?: boolean;
  onDateChange: (date: Dayjs) => void;
  /** Receives the minutes after midnight. */
  onTimeChange: (minutes: number) => void;
  onClear: () => void;
};

/** A day and, once there is one, its time. They are cleared together. */
export function DateAndTime({
  dateTitle,
  timeTitle,
  placeholder,
  value,
  minDate,
  disabled,
  onDateChange,
  onTimeChange,
  onClear,
}: Props) {
  const { onRemoveDateConfirm, cancel, confirm } = strings.common;
  const askToClear = () =>
    showAlert(onRemoveDateConfirm, '', [
      { text: cancel, style: 'cancel' },
      { text: confirm, onPress: onClear },
    ]);
  const look = {
    height: 45,
    canClear: !disabled,
    onClear: askToClear,
  };
  return (
    <View style={{ flexDirection: 'row', gap: 10, marginBottom: 12 }}>
      <View style={{ flex: 3 }}>
        <DatePicker
          {...look}
          formTitle={dateTitle}
          placeholder={placeholder}
          value={value}
          minDate={minDate}
          disabled={disabled}
          onValueChange={onDateChange}
        />
      </View>
      {!!value && (
        <View style={{ flex: 2 }}>
          <DatePicker
            {...look}
            mode="time"
            formTitle={timeTitle}
            value={dateToTime(readDate(value))}
            disabled={disabled}
            onValueChange={onTimeChange}
          />
        </View>
      )}
    </View>
  );
}
