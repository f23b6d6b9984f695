import { IconButton } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

type Props = { onPress?: () => void; isBusy: boolean };

/** A browser can't pull a list down. */
export function RefreshButton({ onPress, isBusy }: Props) {
  return (
    <IconButton
      icon="refresh"
      size={20}
      iconColor={Colors.MONO_2}
      accessibilityLabel={strings.common.Refresh}
      loading={isBusy}
      disabled={isBusy || !onPress}
      onPress={onPress}
      style={{ marginVertical: 4, marginLeft: 'auto', marginRight: 10 }}
    />
  );
}
