import { useState } from 'react';
import { View } from 'react-native';
import { PickerField } from './PickerField';
import type { IdOrValueOption } from './PickerLocalSearchDialog';
import { PickerLocalSearchDialog } from './PickerLocalSearchDialog';

type Props = {
  title?: string;
  placeholder?: string;
  options?: IdOrValueOption[] | null;
  selectedOptionId?: unknown;
  onSelectedOptionIdChange: (id: any) => void;
  error?: string | null;
  /** Greys the chosen name; the field still opens. */
  isDisable?: boolean;
  autoClose?: boolean;
};

/** A field to choose one option in a dialog that searches them. */
export function SingleSelectPicker({
  title,
  placeholder,
  options,
  selectedOptionId,
  onSelectedOptionIdChange,
  error,
  isDisable = false,
  autoClose,
}: Props) {
  const [visible, setVisible] = useState(false);
  const selected = options?.find(
    ({ id, value }) => selectedOptionId != null && [id, value].includes(selectedOptionId),
  );
  return (
    <View>
      <PickerField
        label={title}
        text={selected?.name}
        placeholder={placeholder}
        isPale={isDisable}
        error={error}
        onPress={() => setVisible(true)}
      />
      <PickerLocalSearchDialog
        visible={visible}
        title={title}
        options={options}
        initialSelectedOptionsId={selectedOptionId}
        autoClose={autoClose}
        onDismiss={() => setVisible(false)}
        onSubmit={(id) => {
          setVisible(false);
          onSelectedOptionIdChange(id);
        }}
      />
    </View>
  );
}
