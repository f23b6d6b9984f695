import { useState } from 'react';
import { useFreshStart } from '#/components/dialogs/useFreshStart';
import { OptionsDialog } from '#/components/pickSeveral/OptionsDialog';
import { matches } from '#/core/text';

/** An option without an id goes by its value. */
export type IdOrValueOption = { id?: any; value?: any; name: string };

type Props = {
  visible: boolean;
  title?: string;
  options?: IdOrValueOption[] | null;
  initialSelectedOptionsId?: unknown;
  onDismiss: () => void;
  onSubmit: (id: any) => void;
  /** A tap on an option submits it. */
  autoClose?: boolean;
};

/** Asks for one option of a list that can be searched. */
export function PickerLocalSearchDialog({
  visible,
  title,
  options,
  initialSelectedOptionsId,
  onDismiss,
  onSubmit,
  autoClose,
}: Props) {
  const [search, setSearch] = useState('');
  const [selectedOptionId, setSelectedOptionId] = useState<unknown>(null);
  useFreshStart(visible, options, () => {
    setSearch('');
    setSelectedOptionId(initialSelectedOptionsId ?? null);
  });

  const rows = (options ?? []).map(({ id, value, name }) => ({ id: id || value, name }));
  return (
    <OptionsDialog
      visible={visible}
      title={title}
      dismissable={false}
      search={search}
      onSearch={(_type, text) => setSearch(text)}
      sections={[{ data: rows.filter(({ name }) => matches(search, name)) }]}
      isSingle
      selected={[selectedOptionId]}
      onPress={({ id }) => {
        setSelectedOptionId(id);
        if (autoClose) onSubmit(id);
      }}
      onDismiss={onDismiss}
      onConfirm={() => onSubmit(selectedOptionId)}
    />
  );
}
