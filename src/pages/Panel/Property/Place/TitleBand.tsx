import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  title: string;
  subTitle?: string | null;
  /** White, beside the back button. */
  isBar?: boolean;
};

/** The name of a place over its address. */
export function TitleBand({ title, subTitle, isBar }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <View
      style={{
        flex: isBar ? 1 : undefined,
        minHeight: 64,
        justifyContent: 'center',
        paddingLeft: isBar ? 56 : 20,
        paddingRight: 20,
        backgroundColor: isBar ? undefined : 'white',
      }}
    >
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={{ fontSize: 18, lineHeight: 24, fontWeight: '700', color: isBar ? 'white' : Colors.MONO_1 }}
      >
        {title}
      </Text>
      {!!subTitle && (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          <Icon source="map-marker" size={16} color={isBar ? 'white' : primary} />
          <Text
            numberOfLines={1}
            style={{ flexShrink: 1, fontSize: 14, lineHeight: 20, color: isBar ? 'white' : Colors.label }}
          >
            {subTitle}
          </Text>
        </View>
      )}
    </View>
  );
}
