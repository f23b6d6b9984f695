import { useState } from 'react';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { SecondaryButton } from '#/components/theme/SecondaryButton';
import { strings } from '#/core/texts/strings';
import { AndroidPicker } from './AndroidPicker';
import { PickerAndroid } from './PickerAndroid';
import { Select } from './Select';

const units = Array.from({ length: 300 }, (_, index) => ({ value: index, name: `${100 + index}` }));

export default function SelectSamples() {
  const [unit, setUnit] = useState<number | null>(null);
  const [asked, setAsked] = useState<'number' | 'string' | 'picture' | null>(null);
  const [typed, setTyped] = useState('12');
  const { Unit, Number: numberTitle, Name } = strings.common;
  const { fieldRequired } = strings.errors;
  const select = {
    options: units,
    value: unit,
    onValueChange: setUnit,
    title: Unit,
    placeholder: Unit,
    borderColor: Colors.warmererGrey,
    marginTop: 0,
  };

  return (
    <>
      <Sample name="Select: in a dialog, in a sheet, in the colour of the theme">
        <Select {...select} />
        <Select {...select} useModal />
        <Select {...select} borderColor={undefined} prefixName={`${Unit}: `} />
      </Sample>
      <Sample name="Select: disabled, loading, wrong">
        <Select {...select} disabled />
        <Select {...select} loading />
        <Select
          {...select}
          submitted
          requirements={{ isValid: (value) => value != null, errorMessage: fieldRequired }}
        />
      </Sample>
      <Sample name="PickerAndroid: number, text; AndroidPicker">
        <SecondaryButton title={`${numberTitle}: ${typed}`} onPress={() => setAsked('number')} />
        <SecondaryButton title={`${Name}: ${typed}`} onPress={() => setAsked('string')} />
        <SecondaryButton title={strings.filePicker.imageNoVide} onPress={() => setAsked('picture')} />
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
      {asked === 'picture' && <AndroidPicker onSelect={() => {}} onDismiss={() => setAsked(null)} />}
    </>
  );
}
