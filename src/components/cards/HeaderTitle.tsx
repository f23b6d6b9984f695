import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  title: string;
  titleSuffix?: string;
  action?: string;
  onActionPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The coloured title bar of a section. */
export function HeaderTitle({ title, titleSuffix, action, onActionPress, style }: Props) {
  const { primary } = useAppTheme().colors;
  const text = { color: 'white', fontWeight: '600' as const };
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingHorizontal: 20,
          paddingVertical: 12,
          borderTopLeftRadius: 5,
          borderTopRightRadius: 5,
          backgroundColor: primary,
        },
        style,
      ]}
    >
      <Text style={[text, { fontSize: 20, flexShrink: 1 }]}>
        {title}
        {!!titleSuffix && <Text style={{ color: 'white', fontSize: 18 }}> {titleSuffix}</Text>}
      </Text>
      {!!action && onActionPress && (
        <TouchableOpacity accessibilityRole="button" onPress={onActionPress}>
          <Text style={text}>{action.toUpperCase()}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
