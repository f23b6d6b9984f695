import { useState } from 'react';
import { View } from 'react-native';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { ModalButton } from '#/components/dialogs/ModalButton';
import { ModalCancelDoneBar } from '#/components/dialogs/ModalCancelDoneBar';
import { useFreshStart } from '#/components/dialogs/useFreshStart';
import { SearchBox } from '#/components/inputs/SearchBox';
import { Separator } from '#/components/labels/Separator';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { AddNewTagDialog } from './AddNewTagDialog';
import { CheckList } from './CheckList';
import { countFree, selectAll, toggleSelectedId, unselectAll } from './selectionRules';

type ContentProps = {
  options: IdNameOption[];
  selectedOptionIds: any[];
  /** What can't be unticked when `canRemoveInitial` is false. */
  initialSelectedOptionsIds?: any[];
  canRemoveInitial?: boolean;
  /** Lets the user add a tag, which `onCreateTag` puts among the options. */
  canCreateTags?: boolean;
  onCreateTag?: (text: string) => void;
  onSubmit: (ids: any[]) => void;
  onDismiss: () => void;
};

/** A sheet to tick options in. */
export function MultiSelectListDialog({ visible, ...props }: ContentProps & { visible: boolean }) {
  return (
    <BottomModal isVisible={visible} onBackdropPress={props.onDismiss}>
      <Content {...props} />
    </BottomModal>
  );
}

/** Exists as long as the sheet is open, so that every opening starts anew. */
function Content({
  options,
  selectedOptionIds,
  initialSelectedOptionsIds = [],
  canRemoveInitial = true,
  canCreateTags,
  onCreateTag,
  onSubmit,
  onDismiss,
}: ContentProps) {
  const [selected, setSelected] = useState(selectedOptionIds);
  const [search, setSearch] = useState('');
  const [isAddingTag, setIsAddingTag] = useState(false);
  // A tag that was just added must be in sight.
  useFreshStart(true, options, () => setSearch(''));

  const locked = canRemoveInitial ? [] : initialSelectedOptionsIds;
  const shown = options.filter(({ name }) => matches(search, name));
  const toIds = (list: IdNameOption[]) => list.map(({ id }) => id);
  const isAllSelected = countFree(selected, locked) === countFree(toIds(options), locked);

  const addTag = (text: string) => {
    setIsAddingTag(false);
    if (!text || options.some(({ id }) => id === text)) return;
    onCreateTag?.(text);
    setSelected(toggleSelectedId(selected, text));
  };

  return (
    <View style={{ flex: 1 }}>
      <ModalCancelDoneBar
        onCancel={onDismiss}
        onDone={() => {
          onDismiss();
          onSubmit(selected);
        }}
      />
      <Separator />
      {canCreateTags && (
        <View style={{ paddingHorizontal: 10 }}>
          <DashedBlueButton title={strings.tags.createTag} onPress={() => setIsAddingTag(true)} />
        </View>
      )}
      <View style={{ height: 40, flexDirection: 'row', justifyContent: 'flex-end' }}>
        <ModalButton
          onPress={() =>
            setSelected(
              isAllSelected ? unselectAll(selected, locked) : selectAll(selected, toIds(shown), locked),
            )
          }
        >
          {isAllSelected ? strings.select.deSelectAll : strings.select.selectAll}
        </ModalButton>
      </View>
      <SearchBox value={search} onChangeText={setSearch} style={{ marginTop: 0 }} />
      <CheckList
        sections={[{ data: shown }]}
        selected={selected}
        locked={locked}
        onPress={({ id }) => setSelected(toggleSelectedId(selected, id))}
        style={{ flex: 1, paddingHorizontal: 10 }}
      />
      {isAddingTag && <AddNewTagDialog onClose={() => setIsAddingTag(false)} onSave={addTag} />}
    </View>
  );
}
