/*
 * Centres a message above a button that calls `onRetry` on each press. It keeps no state, so the
 * caller decides when to show it and when to take it away.
 */
import { View } from 'react-native';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Stands where there is nothing to show, and offers another try. */
export function LoadFailed({ message, onRetry }: { message: string; onRetry: () => void }) {
  return (
    <View style={{ alignItems: 'center', padding: 15, gap: 5 }}>
      <Text style={{ color: Colors.label, textAlign: 'center' }}>{message}</Text>
      <DialogButton onPress={onRetry}>{strings.errors.tryAgain}</DialogButton>
    </View>
  );
}
