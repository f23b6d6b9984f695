import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { Switch } from './Switch';

type Props = {
  label: string;
  value?: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
};

export const SwitchRow = ({ label, ...field }: Props) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 }}>
    <Text style={{ flex: 1, color: Colors.MONO_1 }}>{label}</Text>
    <Switch label={label} {...field} />
  </View>
);
