/*
 * Shows a small grey spinner at the top left of a row that fills the free space. Later styles win:
 * `style` overrides `containerStyle`, and both override the defaults.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Spinner } from './Spinner';

type Props = {
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
};

export function LoadingIndicator({ containerStyle, style, loadingStyle }: Props) {
  return (
    <View style={[{ flex: 1, flexDirection: 'row', alignItems: 'flex-start' }, containerStyle, style]}>
      <Spinner size={20} color={Colors.grey} style={[{ paddingTop: 15 }, loadingStyle]} />
    </View>
  );
}
