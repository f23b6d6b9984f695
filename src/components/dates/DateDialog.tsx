import { useState } from 'react';
import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { OptionList } from '#/components/pickOne/OptionList';
import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { MonthGrid } from './MonthGrid';

type Props = {
  /** The day that is marked; the calendar opens at its month, else at this one. */
  date?: Dayjs;
  minDate?: Dayjs;
  maxDate?: Dayjs;
  onPick: (date: Dayjs) => void;
  onDismiss: () => void;
};

/** A calendar to pick one day from. A press on the month lists the years. */
export function DateDialog({ date, minDate, maxDate, onPick, onDismiss }: Props) {
  const [turnedTo, setMonth] = useState(date ?? dayjs());
  const [isPickingYear, setIsPickingYear] = useState(false);

  // Beyond the bounds no day can be picked, and the arrows lead only from one allowed month to the next.
  const month = minDate?.isAfter(turnedTo) ? minDate : maxDate?.isBefore(turnedTo) ? maxDate : turnedTo;

  const [firstYear, lastYear] = [minDate?.year() ?? 1900, maxDate?.year() ?? dayjs().year() + 50];
  const years = Array.from({ length: lastYear - firstYear + 1 }, (_, index) => {
    const year = firstYear + index;
    return { value: year, name: String(year) };
  });

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss} style={{ alignSelf: 'center', width: 340 }}>
        <View style={{ height: 350, padding: 10, paddingBottom: 0 }}>
          <MonthGrid
            month={month}
            onMonthChange={setMonth}
            selected={date}
            minDate={minDate}
            maxDate={maxDate}
            onPick={onPick}
            onTitlePress={() => setIsPickingYear(!isPickingYear)}
          >
            {isPickingYear && (
              <OptionList
                style={{ height: 290 }}
                options={years}
                selectedValue={month.year()}
                onPress={(year) => {
                  setMonth(month.year(year));
                  setIsPickingYear(false);
                }}
              />
            )}
          </MonthGrid>
        </View>
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
