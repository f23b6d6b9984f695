import { Platform, Switch as PlatformSwitch } from 'react-native';
import { Colors } from '#/components/theme/Colors';

type Props = {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** What a screen reader says. */
  label?: string;
};

// Browsers colour the thumb of a switch that is on by a property of their own.
const browserLook = { activeThumbColor: 'white' };

export function Switch({ value = false, onValueChange, disabled = false, label }: Props) {
  return (
    <PlatformSwitch
      {...browserLook}
      value={value}
      onValueChange={onValueChange}
      disabled={disabled}
      accessibilityLabel={label}
      trackColor={{ false: Colors.MONO_3, true: Colors.shamrock }}
      thumbColor="white"
      ios_backgroundColor={Colors.MONO_3}
      style={{ opacity: disabled && Platform.OS !== 'ios' ? 0.2 : 1 }}
    />
  );
}
