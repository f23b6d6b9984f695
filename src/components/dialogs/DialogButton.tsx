import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from 'react-native-paper';
import { Spinner } from '#/components/loading/Spinner';

type Props = { onPress?: () => void; disabled?: boolean; isBusy?: boolean; children?: ReactNode };

/** Screen readers read the button's name alone. */
const busySign = () => (
  <View aria-hidden>
    <Spinner size={16} />
  </View>
);

/** For `Dialog.Actions`, which would write the text of a plain button in capitals. */
export function DialogButton({ onPress, disabled, isBusy, children }: Props) {
  return (
    <Button
      compact
      uppercase={false}
      disabled={disabled || isBusy}
      icon={isBusy ? busySign : undefined}
      onPress={onPress}
      // A disabled button would throw a shadow.
      style={{ elevation: 0 }}
      labelStyle={{ letterSpacing: 0 }}
    >
      {children}
    </Button>
  );
}
