import { View } from 'react-native';
import { Icon, Portal } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Tells that a booking has arrived. Only its button closes it. */
export function ConfirmedModal({ visible, onConfirm }: { visible: boolean; onConfirm: () => void }) {
  const { bookingSubmitted, bookingSubmittedContent } = strings.amenities.reservation.create;
  return (
    <Portal>
      <Dialog visible={visible} dismissable={false}>
        <Dialog.Content>
          <View style={{ alignItems: 'center', gap: 10 }}>
            <Icon source="calendar-check" size={72} color={Colors.mountainMeadow} />
            <Text style={{ fontSize: 18, fontWeight: '700', textAlign: 'center' }}>{bookingSubmitted}</Text>
            <Text style={{ textAlign: 'center' }}>{bookingSubmittedContent}</Text>
          </View>
          <PrimaryButton title={strings.common.ok} onPress={onConfirm} />
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}
