import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { SelectOption } from './SelectOption';

export type SelectItemProps = {
  option: SelectOption;
  isSelected: boolean;
  onPress: () => void;
  /** Ends the row of an option with `hasSuffix`. */
  optionSuffixView?: ReactNode;
  /** Stands in place of the name. */
  children?: ReactNode;
};

/** A row of the single-choice sheet. */
export function SelectItem({ option, isSelected, onPress, optionSuffixView, children }: SelectItemProps) {
  return (
    <TouchableRipple
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={{
        minHeight: 50,
        justifyContent: 'center',
        paddingLeft: 20,
        paddingRight: 10,
        backgroundColor: isSelected ? Colors.green_6 : 'white',
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <View aria-hidden style={{ width: 30 }}>
          {isSelected && <Icon source="check" size={20} color={Colors.green_3} />}
        </View>
        {children ?? (
          <Text numberOfLines={1} style={{ flex: 1, color: Colors.MONO_1 }}>
            {option.name}
            {!!option.suffix && <Text style={{ color: Colors.MONO_2 }}> {option.suffix}</Text>}
          </Text>
        )}
        {option.hasSuffix && optionSuffixView}
      </View>
    </TouchableRipple>
  );
}
