import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { payor?: string | null; payee?: string | null };

const color = Colors.ceruleanBlue;
const Ring = () => (
  <View style={{ width: 10, height: 10, borderRadius: 5, borderWidth: 2, borderColor: color }} />
);
const Dashes = () => (
  <View style={{ flex: 1, height: 1, borderWidth: 0.5, borderStyle: 'dashed', borderColor: color }} />
);

/** From whom the money goes to whom. */
export function PayorPayee({ payor, payee }: Props) {
  const { payorName, payeeName } = strings.billPayments.row;
  return (
    <View style={{ gap: 6 }}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 15 }}>
        <View style={{ flexShrink: 1 }}>
          <Text style={{ color: Colors.MONO_2 }}>{payorName}</Text>
          <Text style={{ color: Colors.MONO_1 }}>{payor}</Text>
        </View>
        <View style={{ flexShrink: 1, alignItems: 'flex-end' }}>
          <Text style={{ color: Colors.MONO_2 }}>{payeeName}</Text>
          <Text style={{ color: Colors.MONO_1, textAlign: 'right' }}>{payee}</Text>
        </View>
      </View>
      <View aria-hidden style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Ring />
        <Dashes />
        <Text style={{ color, paddingHorizontal: 6, lineHeight: 16 }}>$</Text>
        <Dashes />
        <Ring />
      </View>
    </View>
  );
}
