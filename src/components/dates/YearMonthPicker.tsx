import { useState } from 'react';
import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { OptionList } from '#/components/pickOne/OptionList';
import { PickerField } from '#/components/pickOne/PickerField';
import { strings } from '#/core/texts/strings';

type Props = {
  selectedYear: number;
  /** 1 to 12. */
  selectedMonth: number;
  startYear?: number;
  endYear?: number;
  confirm: (year: number, month: number) => void;
};

const numbers = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => ({
    value: from + index,
    name: String(from + index),
  }));

/** A field for a month of a year. */
export function YearMonthPicker(props: Props) {
  const { selectedYear, selectedMonth } = props;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerField
        text={`${selectedYear}-${String(selectedMonth).padStart(2, '0')}`}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && <MonthDialog {...props} onDismiss={() => setIsOpen(false)} />}
    </>
  );
}

function MonthDialog({
  selectedYear,
  selectedMonth,
  startYear = new Date().getFullYear(),
  endYear = new Date().getFullYear(),
  confirm,
  onDismiss,
}: Props & { onDismiss: () => void }) {
  const [year, setYear] = useState(selectedYear);
  const [month, setMonth] = useState(selectedMonth);
  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss}>
        <Dialog.Title>{strings.leases.rentRollExport.selectYearAndMonth}</Dialog.Title>
        <View style={{ flexDirection: 'row', height: 220 }}>
          <View style={{ flex: 1 }}>
            <OptionList options={numbers(startYear, endYear)} selectedValue={year} onPress={setYear} />
          </View>
          <View style={{ flex: 1 }}>
            <OptionList options={numbers(1, 12)} selectedValue={month} onPress={setMonth} />
          </View>
        </View>
        <Dialog.Actions>
          <DialogButton
            onPress={() => {
              confirm(year, month);
              onDismiss();
            }}
          >
            {strings.select.confirm}
          </DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
