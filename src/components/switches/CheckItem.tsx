import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { CustomCheckbox } from './CustomCheckbox';

type Props = {
  name: string;
  value: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** Ticking it unticks the others. */
  isSingle?: boolean;
  /** Stands in place of the name. */
  children?: ReactNode;
};

/** A choice with its tick. */
export function CheckItem({ name, value, onPress, disabled, isSingle, children }: Props) {
  return (
    <TouchableRipple
      role={isSingle ? 'radio' : 'checkbox'}
      accessibilityLabel={name}
      aria-checked={value}
      disabled={disabled}
      onPress={onPress}
      style={{
        minHeight: 50,
        justifyContent: 'center',
        paddingHorizontal: 10,
        paddingVertical: 5,
        backgroundColor: disabled ? Colors.blueHaze : 'white',
        opacity: disabled ? 0.3 : 1,
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
        {children ?? <Text style={{ flex: 1, color: Colors.MONO_1 }}>{name}</Text>}
        <View pointerEvents="none" aria-hidden>
          <CustomCheckbox value={value} />
        </View>
      </View>
    </TouchableRipple>
  );
}
