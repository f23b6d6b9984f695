import { useState } from 'react';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DatePicker } from './DatePicker';
import { FormModalRow, RowType } from './FormModalRow';
import { MultilineInput } from './MultilineInput';

const rows = Object.entries(RowType).filter(([, type]) => type !== RowType.Select);

export default function InputSamples() {
  const [values, setValues] = useState<Record<string, any>>({});
  const [time, setTime] = useState<number | null>(0);
  const { Start, notes } = strings.common;

  return (
    <>
      <Sample name="FormModal.Row of every kind">
        {rows.map(([name, type]) => (
          <FormModalRow
            key={type}
            type={type}
            title={name}
            isRequired={type === RowType.Money}
            placeholder={name}
            borderColor={Colors.warmererGrey}
            value={values[type]}
            onValueChange={(value) => setValues((current) => ({ ...current, [type]: value }))}
          />
        ))}
      </Sample>
      <Sample name="In the colour of the theme, wrong, disabled">
        {[{}, { error: strings.errors.fieldRequired }, { disabled: true }].map((state, index) => (
          <FormModalRow
            key={index}
            type={RowType.Money}
            title={strings.receivePayment.amount}
            value={values.MONEY}
            onValueChange={(value) => setValues((current) => ({ ...current, MONEY: value }))}
            {...state}
          />
        ))}
      </Sample>
      <Sample name="DatePicker: time in steps, with a clear button, disabled">
        <DatePicker
          mode="time"
          formTitle={Start}
          isRequired
          value={time}
          onValueChange={setTime}
          minuteInterval={15}
          canClear
          onClear={() => setTime(null)}
          placeholder={strings.common.selectTime}
        />
        <DatePicker marginVertical={10} disabled isUsingIcon onValueChange={() => {}} label={Start} />
      </Sample>
      <Sample name="MultilineInput">
        <MultilineInput value={values.NOTE} onValueChange={() => {}} placeholder={notes} submitted />
      </Sample>
    </>
  );
}
