import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SectionList, View } from 'react-native';
import { CheckItem } from '#/components/switches/CheckItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { IdNameOption, OptionSection } from '#/core/records/IdNameOption';

export type CheckListProps = {
  sections: OptionSection[];
  selected: unknown[];
  /** Ids that can't be ticked or unticked. */
  locked?: unknown[];
  isSingle?: boolean;
  onPress: (option: IdNameOption) => void;
  /** Draws an option in place of its name. */
  itemRender?: (option: any) => ReactNode;
  /** Scrolls along above the rows. */
  header?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** Choices with ticks, under the headings of their sections. */
export function CheckList({
  sections,
  selected,
  locked = [],
  isSingle,
  onPress,
  itemRender,
  header,
  style,
}: CheckListProps) {
  return (
    <SectionList
      style={style}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={header}
      ItemSeparatorComponent={() => <View style={{ height: 1, backgroundColor: Colors.MONO_4 }} />}
      renderSectionHeader={({ section }) =>
        section.title ? <Text style={{ paddingVertical: 10, fontWeight: '700' }}>{section.title}</Text> : null
      }
      renderItem={({ item }) => (
        <CheckItem
          name={item.name}
          value={selected.includes(item.id)}
          disabled={locked.includes(item.id)}
          isSingle={isSingle}
          onPress={() => onPress(item)}
        >
          {itemRender?.(item)}
        </CheckItem>
      )}
    />
  );
}
