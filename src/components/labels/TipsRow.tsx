import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  title: string;
  /** The ground, a pale colour of the palette; `tintColor` is a darker one of the same ramp. */
  color?: string;
  tintColor?: string;
  textIsBold?: boolean;
};

/** A hint among the fields of a form or the rows of a card. */
export function TipsRow({
  title,
  color = Colors.patternsBlue,
  tintColor = Colors.ceruleanBlue,
  textIsBold,
}: Props) {
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'flex-start',
        padding: 5,
        marginVertical: 5,
        borderRadius: 5,
        backgroundColor: color,
      }}
    >
      <View style={{ marginLeft: 10, marginTop: 5 }}>
        <Icon source="information" size={15} color={tintColor} />
      </View>
      <Text
        style={{ flex: 1, marginLeft: 10, color: Colors.MONO_1, fontWeight: textIsBold ? '700' : undefined }}
      >
        {title}
      </Text>
    </View>
  );
}
