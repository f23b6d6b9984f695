import { View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** The day or week shown, with the ways to the one before and the one after. */
export function PeriodBar({ title, onMove }: { title: string; onMove: (step: 1 | -1) => void }) {
  const arrow = (icon: string, label: string, step: 1 | -1) => (
    <IconButton
      icon={icon}
      size={30}
      iconColor="white"
      containerColor="transparent"
      accessibilityLabel={label}
      onPress={() => onMove(step)}
      style={{ margin: 0 }}
    />
  );
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: Colors.ceruleanBlue,
      }}
    >
      {arrow('chevron-left', strings.common.back, -1)}
      <Text style={{ minWidth: 170, textAlign: 'center', fontSize: 18, color: 'white' }}>{title}</Text>
      {arrow('chevron-right', strings.common.Next, 1)}
    </View>
  );
}
