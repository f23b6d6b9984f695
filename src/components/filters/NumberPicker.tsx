import type { ReactNode } from 'react';
import { useState } from 'react';
import { PickerAndroid } from '#/components/pickOne/PickerAndroid';

type Props = {
  value?: string | number | null;
  onValueChange: (value: string) => void;
  title?: string;
  /** Draws what opens the picker. */
  render: (picker: { openPicker: () => void }) => ReactNode;
};

/** Asks for a number. */
export function NumberPicker({ value, onValueChange, title, render }: Props) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      {render({ openPicker: () => setVisible(true) })}
      <PickerAndroid
        mode="number"
        title={title}
        visible={visible}
        selectedValue={value}
        onValueChange={onValueChange}
        onDismiss={() => setVisible(false)}
      />
    </>
  );
}
