import type { ReactNode } from 'react';
import { useState } from 'react';
import { SectionList, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { ModalCancelDoneBar } from '#/components/dialogs/ModalCancelDoneBar';
import { SearchBox } from '#/components/inputs/SearchBox';
import { filterSections } from '#/components/pickSeveral/selectionRules';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { matches } from '#/core/text';
import { showConfirm } from '#/platform/dialogs';
import { InquiryConversationItem } from './InquiryConversationItem';
import { LeadUnitItem } from './LeadUnitItem';
import { SelectItem } from './SelectItem';
import type { SelectOption, SelectSection } from './SelectOption';

/** The rows that know how to draw a kind of option; `SelectItem` draws all others. */
const items = { LeadUnit: LeadUnitItem, InquiryConversation: InquiryConversationItem };

type ContentProps = {
  options?: SelectOption[] | SelectSection[] | null;
  /** The options are sections with a title each. */
  isSectionList?: boolean;
  /** What is chosen when the sheet opens. */
  selectedKey?: unknown;
  /** Receives the option's value and name; both are empty after the choice was taken back. */
  onDone: (key: any, name: string) => void;
  onCancel: () => void;
  /** A tap on an option reports it and closes the sheet. */
  isAutoClose?: boolean;
  /** A tap on what is chosen closes the sheet; else it takes the choice back. */
  isRequired?: boolean;
  /** With `isAutoClose`: asks this first. */
  onChangeConfirmText?: string;
  modalLeftTitle?: string;
  isUseCloseIcon?: boolean;
  /** Shows a button that creates an option. */
  onCreateOption?: () => void;
  createOptionButtonTitle?: string;
  /** Ends the rows of options with `hasSuffix`. */
  optionSuffixView?: ReactNode;
  itemName?: keyof typeof items | (string & {});
  searchPlaceholder?: string;
};

/** The options of a list, also of one in sections. */
export const flattenOptions = (options: ContentProps['options'], isSectionList = false): SelectOption[] =>
  isSectionList ? (options as SelectSection[]).flatMap(({ data }) => data) : (options as SelectOption[]);

/** A sheet to choose one option from, with a search. */
export function SingleSelectBottomModalPicker({
  isVisible,
  ...props
}: ContentProps & { isVisible: boolean }) {
  return (
    <BottomModal isVisible={isVisible} onBackdropPress={props.onCancel}>
      <Content {...props} />
    </BottomModal>
  );
}

/** Exists as long as the sheet is open, so that every opening starts anew. */
function Content({
  options,
  isSectionList,
  selectedKey,
  onDone,
  onCancel,
  isAutoClose,
  isRequired,
  onChangeConfirmText,
  modalLeftTitle,
  isUseCloseIcon,
  onCreateOption,
  createOptionButtonTitle = '',
  optionSuffixView,
  itemName = '',
  searchPlaceholder,
}: ContentProps) {
  const [searchText, setSearchText] = useState('');
  const [selected, setSelected] = useState(() => ({
    value: selectedKey,
    name: flattenOptions(options ?? [], isSectionList).find(({ value }) => value === selectedKey)?.name ?? '',
  }));
  const Item = items[itemName as keyof typeof items] ?? SelectItem;

  const report = ({ value, name }: typeof selected) => {
    onDone(value, name);
    onCancel();
  };
  const choose = ({ value, name }: SelectOption) => {
    if (value === selected.value) isRequired ? report(selected) : setSelected({ value: '', name: '' });
    else if (!isAutoClose) setSelected({ value, name });
    else if (onChangeConfirmText) showConfirm('', onChangeConfirmText, () => report({ value, name }));
    else report({ value, name });
  };

  const isShown = ({ name, secondName }: SelectOption) =>
    matches(searchText, name, isSectionList ? secondName : undefined);
  const sections = isSectionList
    ? (options as SelectSection[])
    : [{ title: '', data: (options ?? []) as SelectOption[] }];

  return (
    <View style={{ flex: 1, paddingTop: 15 }}>
      <ModalCancelDoneBar
        onCancel={onCancel}
        onDone={() => report(selected)}
        modalLeftTitle={modalLeftTitle}
        isUseCloseIcon={isUseCloseIcon}
      />
      {onCreateOption && (
        <View style={{ paddingHorizontal: 10 }}>
          <DashedBlueButton title={createOptionButtonTitle} onPress={onCreateOption} />
        </View>
      )}
      <SearchBox value={searchText} onChangeText={setSearchText} placeholder={searchPlaceholder} />
      <SectionList
        role="radiogroup"
        sections={isSectionList && !searchText ? sections : filterSections(sections, isShown)}
        keyExtractor={(_option, index) => String(index)}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Divider}
        renderSectionHeader={({ section }) =>
          section.title ? (
            <Text style={{ padding: 10, color: Colors.MONO_2, backgroundColor: 'white' }}>
              {section.title}
            </Text>
          ) : null
        }
        renderItem={({ item }) => (
          <Item
            option={item}
            isSelected={item.value === selected.value}
            onPress={() => choose(item)}
            optionSuffixView={optionSuffixView}
          />
        )}
      />
    </View>
  );
}
