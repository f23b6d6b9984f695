import { useState } from 'react';
import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { OptionList } from '#/components/pickOne/OptionList';
import { useAppTheme } from '#/components/theme/theme';
import { dayjs } from '#/core/dates';
import { dateToTime, numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';

type Props = {
  /** Minutes after midnight; now when absent. */
  time?: number | null;
  minuteInterval?: number;
  onPick: (time: number) => void;
  onDismiss: () => void;
};

/** 00, 01, … or every `step`. */
const options = (count: number, step = 1) =>
  Array.from({ length: Math.ceil(count / step) }, (_, index) => ({
    value: index * step,
    name: String(index * step).padStart(2, '0'),
  }));

/** Asks for a time of day, by a clock of 24 hours. */
export function TimeDialog({ time, minuteInterval = 1, onPick, onDismiss }: Props) {
  const { primary } = useAppTheme().colors;
  const [start] = useState(() => time ?? dateToTime(dayjs()));
  const [hour, setHour] = useState(Math.floor(start / 60));
  const [minute, setMinute] = useState((start % 60) - (start % minuteInterval));

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss} style={{ alignSelf: 'center', width: 280 }}>
        <Dialog.Title style={{ color: primary, textAlign: 'center' }}>
          {numberToHhMm(hour * 60 + minute)}
        </Dialog.Title>
        <View style={{ flexDirection: 'row', height: 240 }}>
          <View style={{ flex: 1 }} accessibilityLabel={strings.common.Hours}>
            <OptionList options={options(24)} selectedValue={hour} onPress={setHour} />
          </View>
          <View style={{ flex: 1 }} accessibilityLabel={strings.common.Minutes}>
            <OptionList options={options(60, minuteInterval)} selectedValue={minute} onPress={setMinute} />
          </View>
        </View>
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
          <DialogButton onPress={() => onPick(hour * 60 + minute)}>{strings.select.confirm}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
