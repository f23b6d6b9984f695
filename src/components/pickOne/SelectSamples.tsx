import { useState } from 'react';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Sample } from '#/components/Sample';
import { strings } from '#/core/texts/strings';
import { PickerAndroid } from './PickerAndroid';
import { Select } from './Select';
import { SelectButton } from './SelectButton';

const units = Array.from({ length: 300 }, (_, index) => ({ value: index, name: `${100 + index}` }));
const ways = ['One', 'Two', 'Three'].map((name) => ({ name, value: name }));

export default function SelectSamples() {
  const [unit, setUnit] = useState<number | null>(null);
  const [asked, setAsked] = useState<'number' | 'string' | null>(null);
  const [typed, setTyped] = useState('12');
  const [way, setWay] = useState('');
  const { Unit, Number: numberTitle, Name, create, view } = strings.common;
  const { fieldRequired } = strings.errors;
  const select = {
    options: units,
    value: unit,
    onValueChange: setUnit,
    title: Unit,
    placeholder: Unit,
    marginTop: 0,
  };

  return (
    <>
      <Sample name="Select" when="One of a few options; useModal gives a longer list a sheet.">
        <Select {...select} />
        <Select {...select} useModal />
        <Select {...select} prefixName={`${Unit}: `} />
      </Sample>
      <Sample name="Select that is disabled, loading, wrong">
        <Select {...select} disabled />
        <Select {...select} loading />
        <Select
          {...select}
          submitted
          requirements={{ isValid: (value) => value != null, errorMessage: fieldRequired }}
        />
      </Sample>
      <Sample
        name="SelectButton"
        when="A button with a few ways to go on; it acts at once when there is one only."
      >
        <SelectButton
          mode="select"
          title={Unit}
          placeholder={Unit}
          value={way}
          options={ways}
          onValueChange={setWay}
        />
        <SelectButton mode="createTicket" btnTitle={create} options={ways} onValueChange={setWay} />
        <SelectButton mode="PrintIssueMemo" btnTitle={view} options={ways} onValueChange={setWay} />
      </Sample>
      <Sample
        name="PickerAndroid"
        when="Asks for one value where there is no field: a number, a text, an option."
      >
        <SecondaryButton title={`${numberTitle}: ${typed}`} onPress={() => setAsked('number')} />
        <SecondaryButton title={`${Name}: ${typed}`} onPress={() => setAsked('string')} />
      </Sample>
      {(['number', 'string'] as const).map((mode) => (
        <PickerAndroid
          key={mode}
          mode={mode}
          title={mode === 'number' ? numberTitle : Name}
          visible={asked === mode}
          selectedValue={typed}
          onValueChange={setTyped}
          onDismiss={() => setAsked(null)}
        />
      ))}
    </>
  );
}
