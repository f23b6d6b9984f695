import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { Button, Dialog, IconButton, Portal } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { DialogButton } from '#/components/theme/DialogButton';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { OptionList } from './OptionList';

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
  const { primary } = useAppTheme().colors;
  const [month, setMonth] = useState(() => (date ?? dayjs()).startOf('month'));
  const [isPickingYear, setIsPickingYear] = useState(false);

  const firstDay = month.startOf('week');
  const weeks = [0, 1, 2, 3, 4, 5].map((week) =>
    [0, 1, 2, 3, 4, 5, 6].map((day) => firstDay.add(week * 7 + day, 'day')),
  );
  const [firstYear, lastYear] = [minDate?.year() ?? 1900, maxDate?.year() ?? dayjs().year() + 50];
  const years = Array.from({ length: lastYear - firstYear + 1 }, (_, index) => {
    const year = firstYear + index;
    return { value: year, name: String(year) };
  });

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss} style={{ alignSelf: 'center', width: 328 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, paddingTop: 10 }}>
          <IconButton
            icon="chevron-left"
            accessibilityLabel={month.subtract(1, 'month').format('MMMM YYYY')}
            disabled={minDate && !month.isAfter(minDate)}
            onPress={() => setMonth(month.subtract(1, 'month'))}
          />
          <Button
            uppercase={false}
            icon={isPickingYear ? 'menu-up' : 'menu-down'}
            contentStyle={{ flexDirection: 'row-reverse' }}
            labelStyle={{ fontSize: 18, letterSpacing: 0 }}
            style={{ flex: 1 }}
            onPress={() => setIsPickingYear(!isPickingYear)}
          >
            {month.format('MMMM YYYY')}
          </Button>
          <IconButton
            icon="chevron-right"
            accessibilityLabel={month.add(1, 'month').format('MMMM YYYY')}
            disabled={maxDate && month.isSame(maxDate, 'month')}
            onPress={() => setMonth(month.add(1, 'month'))}
          />
        </View>
        <View style={{ height: 280, paddingHorizontal: 24 }}>
          {isPickingYear ? (
            <OptionList
              options={years}
              selectedValue={month.year()}
              onPress={(year) => {
                setMonth(month.year(year));
                setIsPickingYear(false);
              }}
            />
          ) : (
            <>
              <View style={{ flexDirection: 'row' }}>
                {weeks[0].map((day) => (
                  <Text
                    key={day.day()}
                    style={{
                      width: 40,
                      lineHeight: 40,
                      fontSize: 13,
                      textAlign: 'center',
                      color: Colors.MONO_2,
                    }}
                  >
                    {day.format('dd')}
                  </Text>
                ))}
              </View>
              {weeks.map((week) => (
                <View key={week[0].valueOf()} style={{ flexDirection: 'row' }}>
                  {week.map((day) => {
                    if (!day.isSame(month, 'month'))
                      return <View key={day.valueOf()} style={{ width: 40 }} />;
                    const isPicked = !!date && day.isSame(date, 'day');
                    const isOut = day.isBefore(minDate ?? day, 'day') || day.isAfter(maxDate ?? day, 'day');
                    return (
                      <Pressable
                        key={day.valueOf()}
                        role="button"
                        accessibilityLabel={day.format('LL')}
                        aria-selected={isPicked}
                        disabled={isOut}
                        onPress={() => onPick(day)}
                        style={({ pressed }) => ({
                          width: 40,
                          height: 40,
                          borderRadius: 20,
                          alignItems: 'center',
                          justifyContent: 'center',
                          borderWidth: day.isSame(dayjs(), 'day') ? 1 : 0,
                          borderColor: primary,
                          backgroundColor: isPicked ? primary : pressed ? Colors.MONO_4 : undefined,
                        })}
                      >
                        <Text style={{ color: isPicked ? 'white' : isOut ? Colors.MONO_3 : Colors.MONO_1 }}>
                          {day.date()}
                        </Text>
                      </Pressable>
                    );
                  })}
                </View>
              ))}
            </>
          )}
        </View>
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
