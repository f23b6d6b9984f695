import { useState } from 'react';
import { Platform } from 'react-native';
import { PickerAndroid } from '#/components/pickOne/PickerAndroid';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { ChoiceRow } from './ChoiceRow';

type Props<Value> = {
  title: string;
  /** The row shows once it has them. */
  options?: SelectOption<Value>[] | null;
  value?: Value | null;
  onValueChange: (value: Value) => void;
  disabled?: boolean;
  /** Opens the picker without a tap on the row. */
  isOpen?: boolean;
  onDismiss?: () => void;
};

/** A row that shows a choice and, at a tap, asks for another one. */
export function SelectRow<Value>({
  title,
  options,
  value,
  onValueChange,
  disabled,
  isOpen,
  onDismiss,
}: Props<Value>) {
  const [isPressed, setIsPressed] = useState(false);
  if (!options) return null;
  return (
    <>
      <PickerAndroid
        mode="options"
        useModal={Platform.OS !== 'ios'}
        visible={isOpen || isPressed}
        title={title}
        options={options}
        selectedValue={value}
        onValueChange={onValueChange}
        onDismiss={() => {
          setIsPressed(false);
          onDismiss?.();
        }}
      />
      <ChoiceRow
        title={title}
        value={options.find((option) => option.value === value)?.name}
        disabled={disabled}
        onPress={() => setIsPressed(true)}
      />
    </>
  );
}
