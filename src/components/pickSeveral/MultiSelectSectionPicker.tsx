import { useState } from 'react';
import { View } from 'react-native';
import { PickerField } from '#/components/pickOne/PickerField';
import type { OptionSection } from '#/core/records/IdNameOption';
import { MultiSelectSectionListDialog } from './MultiSelectSectionListDialog';
import { selectedNames } from './selectionRules';

type Props = {
  /** Missing while they load. */
  options?: OptionSection[] | null;
  selectedOptionIds: any[];
  onSelectedOptionIdsChange: (ids: any[]) => void;
  title?: string;
  placeholder?: string;
  disabled?: boolean;
  error?: string | null;
  canSelectAll?: boolean;
  /** Names a button that creates an option. */
  createTitle?: string | null | false;
  createFunction?: () => void;
  /** False: what is chosen stays, and the dialog offers the rest. */
  canRemoveInitial?: boolean;
  cannotRemoveIds?: any[];
};

/** A field to choose several options, in sections, in a dialog. */
export function MultiSelectSectionPicker({
  options,
  selectedOptionIds,
  onSelectedOptionIdsChange,
  placeholder,
  disabled,
  error,
  ...dialog
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <PickerField
        label={dialog.title}
        text={selectedNames(
          options?.flatMap(({ data }) => data),
          selectedOptionIds,
        )}
        placeholder={placeholder}
        numberOfLines={3}
        loading={!options}
        disabled={disabled}
        error={error || null}
        onPress={() => setIsOpen(true)}
      />
      <MultiSelectSectionListDialog
        {...dialog}
        visible={isOpen}
        options={options ?? []}
        initialSelectedOptionsIds={selectedOptionIds}
        onDismiss={() => setIsOpen(false)}
        onSubmit={(ids) => {
          setIsOpen(false);
          onSelectedOptionIdsChange(ids);
        }}
      />
    </View>
  );
}
