import { IconBtn } from '#/components/buttons/IconBtn';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

type Props = { onPress?: () => void; isBusy: boolean };

/** A browser can't pull a list down. */
export function RefreshButton({ onPress, isBusy }: Props) {
  return (
    <IconBtn
      icon="refresh"
      label={strings.common.Refresh}
      color={Colors.label}
      isBusy={isBusy}
      onPress={onPress}
      style={{ marginLeft: 'auto', marginRight: 5 }}
    />
  );
}
