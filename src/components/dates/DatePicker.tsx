import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { useFieldName } from '#/components/forms/Field';
import { pickerRowStyles } from '#/components/forms/pickerRowStyles';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import type { DateInput, Dayjs } from '#/core/dates';
import { readDate } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DateDialog } from './DateDialog';
import { TimeDialog } from './TimeDialog';

type DateProps = {
  mode?: 'date' | 'yearMonth';
  value?: DateInput | null;
  onValueChange: (date: Dayjs) => void;
};

type TimeProps = {
  mode: 'time';
  /** Minutes after midnight. */
  value?: number | null;
  onValueChange: (time: number) => void;
};

type Props = (DateProps | TimeProps) & {
  placeholder?: string;
  minDate?: DateInput | null;
  maxDate?: DateInput | null;
  minuteInterval?: number;
  disabled?: boolean;
  height?: number;
  marginVertical?: number;
  formTitle?: string;
  isRequired?: boolean;
  error?: string | null;
  warning?: string | null;
  /** Shows a button that clears, while there is a value; clearing it is up to `onClear`. */
  canClear?: boolean;
  onClear?: () => void;
  /** Shows a calendar in place of the arrow. */
  isUsingIcon?: boolean;
  /** What a screen reader says; the form title when absent. */
  label?: string;
  /** Draws something else that opens the picker, in place of the field. */
  render?: (picker: { openPicker: () => void }) => ReactNode;
};

/** A field for a date, a month or a time of day. */
export function DatePicker({
  placeholder = '',
  minDate,
  maxDate,
  minuteInterval,
  disabled,
  height = 40,
  marginVertical,
  formTitle,
  isRequired,
  error,
  warning,
  canClear,
  onClear,
  isUsingIcon,
  label = formTitle,
  render,
  ...field
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const openPicker = () => setIsOpen(true);
  const close = () => setIsOpen(false);

  const { color, frame } = useFieldFrame(disabled, error != null);
  const hasValue = field.value != null;
  const isClearable = canClear && hasValue && !disabled;
  const text = hasValue ? toDateDisplayFormat(field.value, constants.date.picker, field.mode) : placeholder;
  const { name, caption } = useFieldName(label, formTitle ? undefined : placeholder, hasValue);
  const toDay = (date?: DateInput | null) => {
    const day = readDate(date);
    return day.isValid() ? day : undefined;
  };

  const dialog =
    isOpen &&
    (field.mode === 'time' ? (
      <TimeDialog
        time={field.value}
        minuteInterval={minuteInterval}
        onDismiss={close}
        onPick={(time) => {
          close();
          field.onValueChange(time);
        }}
      />
    ) : (
      <DateDialog
        date={toDay(field.value)}
        minDate={toDay(minDate)}
        maxDate={toDay(maxDate)}
        onDismiss={close}
        onPick={(date) => {
          close();
          field.onValueChange(date);
        }}
      />
    ));

  if (render)
    return (
      <>
        {dialog}
        {render({ openPicker })}
      </>
    );

  return (
    <View style={{ marginVertical }}>
      {dialog}
      {!!formTitle && <TextLabel title={formTitle} isRequired={isRequired} />}
      <View style={[frame, { height }]}>
        <TouchableRipple
          role="button"
          accessibilityLabel={[name, text].filter(Boolean).join(': ')}
          disabled={disabled}
          onPress={openPicker}
          style={{ flex: 1, height: '100%' }}
        >
          <View style={pickerRowStyles.row}>
            <Text
              numberOfLines={1}
              style={[hasValue ? pickerRowStyles.text : pickerRowStyles.placeholder, { flex: 1 }]}
            >
              {text}
            </Text>
            {!isClearable && !disabled && (
              <View style={pickerRowStyles.icon}>
                <Icon
                  source={isUsingIcon ? 'calendar' : 'menu-down'}
                  size={isUsingIcon ? 20 : 24}
                  color={color}
                />
              </View>
            )}
          </View>
        </TouchableRipple>
        {isClearable && (
          <IconBtn icon="close" label={strings.modal.clearAll} size={18} color={color} onPress={onClear} />
        )}
        {caption}
      </View>
      {(error ?? warning) != null && (
        <MyHelperText type="error" style={!error && { color: Colors.warning }}>
          {error ?? warning}
        </MyHelperText>
      )}
    </View>
  );
}
