import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList } from 'react-native';
import { OptionItem } from '#/components/forms/OptionItem';
import type { SelectOption } from '#/components/forms/SelectOption';

type Props = {
  options?: SelectOption[] | null;
  selectedValue?: unknown;
  onPress: (value: any) => void;
  rowHeight?: number;
  style?: StyleProp<ViewStyle>;
};

/** The choices of a picker. All rows have one height, so that a long list opens at the chosen one. */
export function OptionList({ options, selectedValue, onPress, rowHeight = 40, style }: Props) {
  const selectedIndex = options?.findIndex((option) => option.value === selectedValue) ?? -1;
  return (
    <FlatList
      accessibilityRole="radiogroup"
      style={style}
      data={options}
      keyExtractor={(option) => String(option.value)}
      keyboardShouldPersistTaps="handled"
      getItemLayout={(_data, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      initialScrollIndex={Math.max(0, selectedIndex - 2)}
      renderItem={({ item: { name, value } }) => (
        <OptionItem
          name={name}
          value={value}
          onPress={onPress}
          isSelected={value === selectedValue}
          style={{ height: rowHeight }}
        />
      )}
    />
  );
}
