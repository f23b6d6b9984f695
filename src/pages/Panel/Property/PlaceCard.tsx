import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  title?: string | null;
  /** Behind the title, smaller. */
  titleSuffix?: string;
  picture?: string | null;
  /** Offline, without details to open. */
  isUnavailable: boolean;
  onPress?: () => void;
  /** Usually `IconLine`s. */
  children: ReactNode;
};

/** The card of a building or a space in its list: the picture at the left, the facts beside it. */
export function PlaceCard({ title, titleSuffix, picture, isUnavailable, onPress, children }: Props) {
  const { primary } = useAppTheme().colors;
  // Two quick taps open one page.
  const open = useTap(() => onPress?.());
  const tile = { width: 78, height: 78, borderRadius: 5 };
  return (
    <TouchableRipple
      // In a browser another role is another element: the row would be built anew when the connection goes.
      role={onPress ? 'link' : undefined}
      disabled={!onPress || isUnavailable}
      onPress={open}
      style={{
        marginHorizontal: 10,
        padding: 10,
        borderRadius: 5,
        backgroundColor: 'white',
        opacity: isUnavailable ? 0.5 : 1,
      }}
    >
      <View style={{ flexDirection: 'row', gap: 12 }}>
        {picture ? (
          <AuthFastImage source={{ uri: picture }} style={tile} />
        ) : (
          <View
            style={[tile, { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.MONO_4 }]}
          >
            <Icon source="office-building-outline" size={40} color={Colors.MONO_3} />
          </View>
        )}
        <View style={{ flex: 1 }}>
          <Text numberOfLines={1} style={{ fontSize: 16, lineHeight: 22, fontWeight: '700', color: primary }}>
            {title}
            {!!titleSuffix && <Text style={{ fontSize: 14, color: Colors.label }}>{` ${titleSuffix}`}</Text>}
          </Text>
          {children}
        </View>
      </View>
    </TouchableRipple>
  );
}
