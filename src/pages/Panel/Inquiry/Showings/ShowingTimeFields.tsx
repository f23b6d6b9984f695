import { View } from 'react-native';
import { DatePicker } from '#/components/dates/DatePicker';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { useNow } from '#/frame/useNow';
import type { ShowingValues } from './showingForm';
import { startAt } from './showingForm';

type Props = { form: Pick<Form<ShowingValues>, 'values' | 'change'>; disabled?: boolean };

/** When a visit is. */
export function ShowingTimeFields({ form, disabled }: Props) {
  const { day, start, end } = form.values;
  const texts = strings.common;
  const isPast = useNow(() => !disabled && !!day && dayjs().diff(day, 'day') >= 1);
  return (
    <View style={{ gap: 10, marginVertical: 10 }}>
      <DatePicker
        isRequired
        isUsingIcon
        formTitle={texts.Date}
        value={day}
        onValueChange={(date) => form.change({ day: date.format('YYYY-MM-DD') })}
        disabled={disabled}
        warning={isPast ? strings.showing.create.dateInPast : null}
      />
      <DatePicker
        isRequired
        mode="time"
        formTitle={texts.Start}
        placeholder={texts.selectTime}
        value={start}
        onValueChange={(time) => form.change(startAt(time))}
        disabled={disabled}
      />
      <DatePicker
        isRequired
        mode="time"
        formTitle={texts.End}
        placeholder={texts.selectTime}
        value={end}
        // A visit can't end before it begins.
        onValueChange={(time) => time > (start ?? 0) && form.change({ end: time })}
        disabled={disabled}
      />
    </View>
  );
}
