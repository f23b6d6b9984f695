import { useState } from 'react';
import type { LeaseFieldProps } from '#/components/forms/leaseField';
import { PickerField } from '#/components/pickOne/PickerField';
import { strings } from '#/core/texts/strings';
import { LeasePickerModal } from './LeasePickerModal';

/** The form field that picks a lease. The form keeps the choice and gives its name back as `value`. */
export default function LeasePickerInput({ value, onValueChange, ...field }: LeaseFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerField
        {...field}
        label={strings.leasePicker.title}
        text={value}
        onPress={() => setIsOpen(true)}
      />
      <LeasePickerModal visible={isOpen} onValueChange={onValueChange} onDismiss={() => setIsOpen(false)} />
    </>
  );
}
