import { useState } from 'react';
import { ConfirmModal } from '#/components/dialogs/ConfirmModal';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { strings } from '#/core/texts/strings';

type Props = {
  visible: boolean;
  onClose: () => void;
  onConfirm: (notified: { isNotifyEmployee: boolean; isNotifyLeadContact: boolean }) => void;
};

/** Asks before a visit is cancelled, and who shall hear of it. */
export function CancelDialog({ visible, onClose, onConfirm }: Props) {
  const [isNotifyEmployee, setIsNotifyEmployee] = useState(false);
  const [isNotifyLeadContact, setIsNotifyLeadContact] = useState(false);
  const { notifyAgent, notifyLead } = strings.inquiryDetail.messageToLead;
  return (
    <ConfirmModal
      visible={visible}
      title={strings.showing.confirmCancel}
      cancelText={strings.modal.cancel}
      confirmText={strings.modal.Submit}
      onCancel={onClose}
      onConfirm={() => onConfirm({ isNotifyEmployee, isNotifyLeadContact })}
    >
      <SwitchRow label={notifyAgent} value={isNotifyEmployee} onValueChange={setIsNotifyEmployee} />
      <SwitchRow label={notifyLead} value={isNotifyLeadContact} onValueChange={setIsNotifyLeadContact} />
    </ConfirmModal>
  );
}
