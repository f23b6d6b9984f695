import { useState } from 'react';
import { View } from 'react-native';
import { Icon, Portal } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import { showConfirm } from '#/platform/dialogs';
import type { BillJson } from '../Bill';
import { BillService } from '../BillService';
import { reloadBills } from '../expenseSlices';

/** What can be taken back: only a bill that was entered by hand and is on no other bill yet. */
function revocationOf({ billStatus, billSubStatus }: BillJson) {
  const isCancelled = billStatus?.toLowerCase() === 'cancelled';
  const subStatus = billSubStatus?.toLowerCase();
  if (!isCancelled && subStatus === 'none') return BillService.revokeApproval;
  return isCancelled && subStatus === 'denied' ? BillService.revokeDenial : null;
}

/** Says whether a bill was approved, and lets those who may decide it. */
export function ApprovalCard({ bill }: { bill: BillJson }) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const [isChoosing, setIsChoosing] = useState(false);
  const texts = strings.expensesBillDetails.details;

  const decide = (send: (id: number) => Promise<unknown>) => {
    setIsChoosing(false);
    submit(() => send(bill.id), { onDone: () => reloadBills(dispatch) });
  };

  if (bill.billSubStatus === 'PendingReview')
    return (
      <GenericCard>
        <Text>{texts.approvalPending}</Text>
        <OutlineButton
          title={texts.action}
          icon="menu-down"
          titleColor={Colors.mountainMeadow}
          borderColor={Colors.mountainMeadow}
          isLoading={isBusy}
          onPress={() => setIsChoosing(true)}
        />
        <Portal>
          <Dialog visible={isChoosing} onDismiss={() => setIsChoosing(false)}>
            <Dialog.Content>
              <PrimaryButton title={texts.approveBill} onPress={() => decide(BillService.approve)} />
              <OutlineButton
                title={texts.denyBill}
                titleColor={Colors.red_2}
                borderColor={Colors.red_2}
                onPress={() => decide(BillService.deny)}
              />
            </Dialog.Content>
          </Dialog>
        </Portal>
      </GenericCard>
    );
  if (!bill.isQuickBill || bill.isBilled) return null;

  const isDenied = bill.billSubStatus === 'Denied';
  const revoke = revocationOf(bill);
  const by = [bill.approvalStatusChangedByUserName, toDateDisplayFormat(bill.approvalStatusChangedDate)];
  return (
    <GenericCard>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Icon
          source={isDenied ? 'close-circle-outline' : 'check-circle-outline'}
          size={22}
          color={isDenied ? Colors.red_2 : Colors.green_2}
        />
        <Text style={{ flex: 1 }}>{isDenied ? texts.billHadBeenDenied : texts.billHasBeenApproved}</Text>
        {revoke && (
          <DialogButton
            disabled={isBusy}
            onPress={() => showConfirm('', texts.changeToPendingReviewing, () => decide(revoke))}
          >
            {strings.common.edit}
          </DialogButton>
        )}
      </View>
      {!!by[0] && (
        <Text style={{ color: Colors.MONO_2 }}>
          {strings.common.by}: {by.filter(Boolean).join(' - ')}
        </Text>
      )}
    </GenericCard>
  );
}
