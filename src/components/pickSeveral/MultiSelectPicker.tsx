import { useState } from 'react';
import { View } from 'react-native';
import { Titled } from '#/components/forms/Field';
import { PickerField } from '#/components/pickOne/PickerField';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { MultiSelectListDialog } from './MultiSelectListDialog';
import { selectedNames } from './selectionRules';

type Props = {
  /** Missing while they load. */
  options?: IdNameOption[] | null;
  selectedOptionIds: any[];
  onSelectedOptionIdsChange: (ids: any[]) => void;
  placeholder?: string;
  label?: string;
  disabled?: boolean;
  error?: string | null;
  /** Lets the user add a tag, which `onCreateTag` puts among the options. */
  canCreateTags?: boolean;
  onCreateTag?: (text: string) => void;
  /** What can't be unticked when `canRemoveInitial` is false. */
  initialSelectedOptionsIds?: any[];
  canRemoveInitial?: boolean;
  /** These two change nothing here. */
  title?: string;
  canSelectAll?: boolean;
};

/** A field to choose tags, and others of a plain list, in a sheet. */
export function MultiSelectPicker({
  options,
  selectedOptionIds,
  onSelectedOptionIdsChange,
  placeholder,
  label,
  disabled,
  error,
  canCreateTags,
  onCreateTag,
  initialSelectedOptionsIds,
  canRemoveInitial,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const field = (
    <PickerField
      text={selectedNames(options, selectedOptionIds)}
      placeholder={placeholder}
      numberOfLines={3}
      loading={!options}
      disabled={disabled}
      error={error || null}
      onPress={() => setIsOpen(true)}
    />
  );
  return (
    <View>
      {label ? <Titled title={label}>{field}</Titled> : field}
      <MultiSelectListDialog
        visible={isOpen}
        options={options ?? []}
        selectedOptionIds={selectedOptionIds}
        initialSelectedOptionsIds={initialSelectedOptionsIds}
        canRemoveInitial={canRemoveInitial}
        canCreateTags={canCreateTags}
        onCreateTag={onCreateTag}
        onDismiss={() => setIsOpen(false)}
        onSubmit={onSelectedOptionIdsChange}
      />
    </View>
  );
}
