import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { describeStatus } from '../paymentStatus';

const looks = {
  green: [Colors.mountainMeadowOne, 'check-circle-outline'],
  blue: ['#357edd', 'progress-clock'],
  orange: ['#ff6300', 'alert-circle-outline'],
  grey: [Colors.label, 'receipt'],
} as const;

/** How a payment stands, at the head of its receipt. */
export function StatusBar({ text, tone }: ReturnType<typeof describeStatus>) {
  const [backgroundColor, icon] = looks[tone];
  return (
    <View
      role="status"
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: 10,
        minHeight: 50,
        marginVertical: 10,
        paddingHorizontal: 10,
        borderRadius: 5,
        backgroundColor,
      }}
    >
      <Icon source={icon} size={24} color="white" />
      <Text style={{ flexShrink: 1, fontSize: 18, lineHeight: 24, fontWeight: '700', color: 'white' }}>
        {text}
      </Text>
    </View>
  );
}
