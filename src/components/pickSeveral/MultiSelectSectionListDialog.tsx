import { useMemo, useState } from 'react';
import { useFreshStart } from '#/components/dialogs/useFreshStart';
import type { OptionSection } from '#/core/records/IdNameOption';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { OptionsDialog } from './OptionsDialog';
import { countFree, filterSections, selectAll, toggleSelectedId, unselectAll } from './selectionRules';

type Props = {
  visible: boolean;
  title?: string;
  options: OptionSection[];
  initialSelectedOptionsIds: any[];
  onSubmit: (ids: any[]) => void;
  onDismiss: () => void;
  canSelectAll?: boolean;
  /** Names a button that creates an option. */
  createTitle?: string | null | false;
  createFunction?: () => void;
  /** False: what is chosen stays, and the dialog offers the rest. */
  canRemoveInitial?: boolean;
  cannotRemoveIds?: any[];
};

/** Asks for several options, in sections. Closing it is up to the caller. */
export function MultiSelectSectionListDialog({
  options,
  initialSelectedOptionsIds,
  onSubmit,
  canSelectAll,
  canRemoveInitial = true,
  cannotRemoveIds = [],
  ...dialog
}: Props) {
  const [selected, setSelected] = useState(initialSelectedOptionsIds);
  const [search, setSearch] = useState('');
  useFreshStart(dialog.visible, initialSelectedOptionsIds, () => {
    setSelected(initialSelectedOptionsIds);
    setSearch('');
  });

  const hidden = canRemoveInitial ? [] : initialSelectedOptionsIds;
  const locked = [...hidden, ...cannotRemoveIds];
  // Left to the compiler, every tick would go through thousands of tenants again.
  const sections = useMemo(() => {
    const isOffered = (id: unknown) => canRemoveInitial || !initialSelectedOptionsIds.includes(id);
    return filterSections(options, ({ id, name }) => matches(search, name) && isOffered(id));
  }, [options, search, canRemoveInitial, initialSelectedOptionsIds]);
  const shownIds = sections.flatMap(({ data }) => data.map(({ id }) => id));

  const { deSelectAll, selectAll: selectAllText } = strings.select;
  const all = { text: selectAllText, onPress: () => setSelected(selectAll(selected, shownIds, locked)) };
  const none = { text: deSelectAll, onPress: () => setSelected(unselectAll(selected, locked)) };

  return (
    <OptionsDialog
      {...dialog}
      titleAction={countFree(selected, locked) ? none : canSelectAll ? all : null}
      search={search}
      onSearch={(_type, text) => setSearch(text)}
      sections={sections}
      selected={selected}
      locked={locked}
      onPress={({ id }) => setSelected(toggleSelectedId(selected, id))}
      onConfirm={() => onSubmit(selected)}
    />
  );
}
