import { useContext } from 'react';
import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { factText, InRow } from '#/components/cards/Fact';
import { DotItem } from '#/components/labels/DotItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getText } from '#/core/texts/strings';

const colors: Record<string, string> = {
  Active: Colors.green_2,
  Upcoming: Colors.blue_2,
  Expired: Colors.grey_2,
  Cancelled: Colors.red_2,
};

/** Whether a policy covers anybody today. */
export function InsuranceStatus({ status }: { status?: string | null }) {
  const isInRow = useContext(InRow);
  const color = colors[status ?? ''];
  if (!color) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      <DotItem isSmall color={color} />
      <Text style={isInRow ? factText : cardStyles.value}>{getText(`enums.status.${status}`)}</Text>
    </View>
  );
}
