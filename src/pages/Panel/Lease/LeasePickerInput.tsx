import { useState } from 'react';
import type { LeaseFieldProps } from '#/components/forms/leaseField';
import { PickerField } from '#/components/pickers/PickerField';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { LeasePickerModal } from './LeasePickerModal';

/** The form field that picks a lease. The form keeps the choice and gives its name back as `value`. */
export default function LeasePickerInput({ value, onValueChange, borderColor, ...field }: LeaseFieldProps) {
  const { accent } = useAppTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerField
        {...field}
        label={strings.leasePicker.title}
        text={value}
        borderColor={borderColor ?? accent}
        onPress={() => setIsOpen(true)}
      />
      <LeasePickerModal visible={isOpen} onValueChange={onValueChange} onDismiss={() => setIsOpen(false)} />
    </>
  );
}
