import type { ComponentProps } from 'react';
import { useState } from 'react';
import { PickerDialog } from './PickerDialog';
import { PickerField } from './PickerField';

type Props = Omit<
  ComponentProps<typeof PickerDialog>,
  'visible' | 'initialSelectedOptionsId' | 'onDismiss' | 'onSubmit'
> & {
  placeholder?: string;
  selectedOptionId?: unknown;
  onSelectedOptionIdChange: (id: any) => void;
  error?: string | null;
};

/** A field to choose one option, or one record that the server finds. */
export function CustomPicker({
  placeholder,
  selectedOptionId,
  onSelectedOptionIdChange,
  error,
  ...dialog
}: Props) {
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // A record found by a search is not among the options.
  const [selectedOptionName, setSelectedOptionName] = useState('');
  const chosen = dialog.options?.find(({ id }) => id === selectedOptionId);
  return (
    <>
      <PickerField
        label={dialog.title}
        text={chosen?.name ?? (selectedOptionId == null ? '' : selectedOptionName)}
        placeholder={placeholder}
        error={error}
        onPress={() => setIsPickerOpen(true)}
      />
      <PickerDialog
        {...dialog}
        visible={isPickerOpen}
        initialSelectedOptionsId={selectedOptionId}
        onDismiss={() => setIsPickerOpen(false)}
        onSubmit={(id, name) => {
          setIsPickerOpen(false);
          if (name) setSelectedOptionName(name);
          onSelectedOptionIdChange(id);
        }}
      />
    </>
  );
}
