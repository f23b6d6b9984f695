import { View } from 'react-native';
import { Switch } from '#/components/switches/Switch';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { value: boolean; onChange: (value: boolean) => void; content: string };

export function SwitchOption({ value, onChange, content }: Props) {
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 8 }}>
      <Switch value={value} onValueChange={onChange} label={content} />
      <Text style={{ flex: 1, marginLeft: 12, color: Colors.label }}>{content}</Text>
    </View>
  );
}
