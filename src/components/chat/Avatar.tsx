import type { ReactNode } from 'react';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity, useWindowDimensions } from 'react-native';
import { Menu } from 'react-native-paper';
import { Text } from '#/components/theme/Text';
import { UserModel } from '#/core/records/UserModel';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import { avatarStyle } from './avatarStyle';

type Props = {
  name?: string | null;
  backgroundColor: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** What a touch tells about the person. */
  children: (close: () => void) => ReactNode;
};

/** The initials of who wrote a message. */
export function Avatar({ name, backgroundColor, color = 'white', style, children }: Props) {
  const { width } = useWindowDimensions();
  const [touch, setTouch] = useState<{ x: number; y: number } | null>(null);
  const close = () => setTouch(null);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name ?? undefined}
        onPress={({ nativeEvent }) => setTouch({ x: width * 0.05, y: nativeEvent.pageY })}
        style={[avatarStyle, { backgroundColor }, style]}
      >
        <Text style={{ color, fontSize: 14 }}>{UserModel.shortName(name?.trim().replace(/ +/g, ' '))}</Text>
      </TouchableOpacity>
      {/* Not there while closed: it would take the focus of every message that comes into sight. */}
      {touch && (
        <Menu
          visible
          anchor={touch}
          onDismiss={close}
          style={{ width: width * 0.9 }}
          contentStyle={{ backgroundColor: 'white' }}
        >
          <ErrorBoundary>{children(close)}</ErrorBoundary>
        </Menu>
      )}
    </>
  );
}
