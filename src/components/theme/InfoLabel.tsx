import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from './Colors';
import { Text } from './Text';

export function InfoLabel({ text }: { text: string }) {
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        padding: 5,
        marginVertical: 5,
        backgroundColor: Colors.patternsBlue,
      }}
    >
      <View style={{ marginLeft: 10 }}>
        <Icon source="information" size={15} color={Colors.ceruleanBlue} />
      </View>
      <Text style={{ flex: 1, marginLeft: 10, color: Colors.MONO_1 }}>{text}</Text>
    </View>
  );
}
