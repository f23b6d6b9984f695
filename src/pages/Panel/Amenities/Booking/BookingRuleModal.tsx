import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { bookingRule: string; onConfirm: () => void; onCancel: () => void };

/** The rules of an amenity, to agree to before each booking. It shows as long as it is mounted. */
export function BookingRuleModal({ bookingRule, onConfirm, onCancel }: Props) {
  const [hasAgreed, setHasAgreed] = useState(false);
  const { amenityBooking, bookingRules, iAgree } = strings.amenities.reservation.create;
  return (
    <Portal>
      {/* The second tap of a double one lands beside it. */}
      <Dialog
        visible
        dismissable={false}
        dismissableBackButton
        onDismiss={onCancel}
        style={{ maxHeight: '90%' }}
      >
        <Dialog.Title>{amenityBooking}</Dialog.Title>
        <Dialog.Content style={{ flexShrink: 1, gap: 10 }}>
          <Text style={{ fontWeight: '700' }}>{bookingRules}</Text>
          <ScrollView
            style={{ flexShrink: 1, borderWidth: 1, borderRadius: 5, borderColor: Colors.MONO_3 }}
            contentContainerStyle={{ padding: 10 }}
          >
            <Text>{bookingRule}</Text>
          </ScrollView>
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <CustomCheckbox label={iAgree} value={hasAgreed} onPress={() => setHasAgreed(!hasAgreed)} />
            <Text style={{ flex: 1 }} onPress={() => setHasAgreed(!hasAgreed)}>
              {iAgree}
            </Text>
          </View>
        </Dialog.Content>
        <Dialog.Actions>
          <DialogButton onPress={onCancel}>{strings.modal.cancel}</DialogButton>
          <DialogButton onPress={onConfirm} disabled={!hasAgreed}>
            {strings.common.confirm}
          </DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
