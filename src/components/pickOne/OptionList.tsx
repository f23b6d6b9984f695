import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList, useWindowDimensions } from 'react-native';
import { OptionItem } from './OptionItem';
import type { SelectOption } from './SelectOption';

type Props = {
  options?: SelectOption[];
  selectedValue?: unknown;
  onPress: (value: any) => void;
  rowHeight?: number;
  style?: StyleProp<ViewStyle>;
};

/** The choices of a picker. All rows have one height, so that a long list opens at the chosen one. */
export function OptionList({ options, selectedValue, onPress, rowHeight = 40, style }: Props) {
  const { height } = useWindowDimensions();
  const selectedIndex = options?.findIndex((option) => option.value === selectedValue) ?? -1;
  // A list that can't scroll would never draw what is above its first row.
  const isLong = !!options && options.length * rowHeight > height;
  return (
    <FlatList
      accessibilityRole="radiogroup"
      style={style}
      data={options}
      keyExtractor={(option) => String(option.value)}
      keyboardShouldPersistTaps="handled"
      getItemLayout={(_data, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      initialScrollIndex={isLong ? Math.max(0, selectedIndex - 2) : undefined}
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
