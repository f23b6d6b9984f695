import { useState } from 'react';
import { View } from 'react-native';
import type { OptionSection } from '#/core/records/IdNameOption';
import { MultGroupSingleSelectDialog } from './MultGroupSingleSelectDialog';
import { PickerField } from './PickerField';

type Props = {
  title?: string;
  placeholder?: string;
  options?: OptionSection[] | null;
  selectedOptionId?: unknown;
  onSelectedOptionIdChange: (id: any) => void;
  error?: string | null;
  /** Names a button that creates an option. */
  createTitle?: string | null | false;
  createFunction?: () => void;
  autoClose?: boolean;
};

/** A field to choose one option out of several groups. */
export function MultiGroupSingleSelectPicker({
  placeholder,
  selectedOptionId,
  onSelectedOptionIdChange,
  error,
  ...dialog
}: Props) {
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const selected = dialog.options?.flatMap(({ data }) => data).find(({ id }) => id === selectedOptionId);
  return (
    <View>
      <PickerField
        label={dialog.title}
        text={selected?.name}
        placeholder={placeholder}
        error={error}
        onPress={() => setIsPickerOpen(true)}
      />
      <MultGroupSingleSelectDialog
        {...dialog}
        visible={isPickerOpen}
        initialSelectedOptionsId={selectedOptionId}
        onDismiss={() => setIsPickerOpen(false)}
        onSubmit={(id) => {
          setIsPickerOpen(false);
          onSelectedOptionIdChange(id);
        }}
      />
    </View>
  );
}
