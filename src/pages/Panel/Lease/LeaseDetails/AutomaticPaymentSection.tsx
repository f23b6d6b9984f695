/*
 * Shows in a lease's details whether recurring rent payments are enabled, going by an answer
 * fetched for the lease id. When they are, a green line stands above the payment rows. Otherwise a
 * notice shows and, if the answer's permissions allow it, a button to send the tenant's invitation
 * again. That button only opens the confirm dialog; the request leaves when the dialog is
 * confirmed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { ConfirmModal } from '#/components/dialogs/ConfirmModal';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useSubmit } from '#/frame/useSubmit';
import { LeaseService } from '../LeaseService';
import { RecurringPaymentRows } from './RecurringPaymentRows';

/** Whether the rent comes by itself. Nothing shows until that is known. */
export function AutomaticPaymentSection({ leaseId }: { leaseId: number }) {
  const texts = strings.leaseDetails.autoPayment;
  const { answer: payments } = useAnswer(() => LeaseService.fetchRentRecurringPayments(leaseId), {
    about: leaseId,
  });
  const { submit, isBusy } = useSubmit();
  const [isAsking, setIsAsking] = useState(false);
  // Hooks must stay above this return, since React needs the same hooks in the same order on each
  // render.
  if (!payments) return null;

  // A reply without `data` or without the flag counts as not enabled and falls through to the
  // invitation card.
  if (payments.data?.isRecurringPaymentsEnabled)
    return (
      <GenericCard title={texts.automaticPayment}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 5 }}>
          <Icon source="check-circle" size={20} color={Colors.green} />
          <Text style={{ flex: 1, color: Colors.green }}>{texts.automaticPaymentEnabled}</Text>
        </View>
        <RecurringPaymentRows payments={payments.list ?? []} />
      </GenericCard>
    );

  // Closes the dialog before the request starts, so the button beneath it, which carries the
  // `isBusy` state, is in view meanwhile.
  const resend = () => {
    setIsAsking(false);
    submit(() => LeaseService.resendRecurringPaymentInvitation(leaseId));
  };
  return (
    <GenericCard title={texts.automaticPayment}>
      <Text style={{ color: Colors.goldYellow, marginBottom: 5 }}>{texts.autoPaymentNotEnable}</Text>
      <Text style={{ color: Colors.label }}>{texts.invitationMessage}</Text>
      {payments.permissions?.canSendRecurringPaymentInvitation && (
        <PrimaryButton
          title={texts.resendInvitationToTenant}
          isLoading={isBusy}
          onPress={() => setIsAsking(true)}
        />
      )}
      <ConfirmModal
        visible={isAsking}
        title={texts.resendInvitation}
        message={texts.resendInvitationMessage}
        cancelText={strings.modal.back}
        confirmText={strings.common.confirm}
        onCancel={() => setIsAsking(false)}
        onConfirm={resend}
      />
    </GenericCard>
  );
}
