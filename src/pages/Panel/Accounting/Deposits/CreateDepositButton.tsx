import { useState } from 'react';
import { FAB } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

type Props = {
  canCreateDepositCharge?: boolean;
  canAddDepositPayment?: boolean;
  /** Without it the forms ask for the lease. */
  leaseId?: number;
};

/** The round button that offers to charge a deposit and to receive one. */
export function CreateDepositButton({ canCreateDepositCharge, canAddDepositPayment, leaseId }: Props) {
  const { primary } = useAppTheme().colors;
  const [open, setOpen] = useState(false);
  const { createDepositCharge, receiveDepositPayment } = strings.securityDeposit;
  const action = (label: string, icon: string, page: string) => ({
    label,
    icon,
    color: primary,
    labelTextColor: Colors.MONO_1,
    onPress: () => NavigationManager.panel.push(page, { leaseId }),
  });
  const actions = [
    canCreateDepositCharge &&
      action(
        createDepositCharge,
        'file-document-plus-outline',
        leaseId ? 'LeaseDetailDepositCharge' : 'CreateDepositCharge',
      ),
    canAddDepositPayment &&
      action(
        receiveDepositPayment,
        'cash-plus',
        leaseId ? 'LeaseDetailReceiveDepositPayment' : 'ReceiveDepositPayment',
      ),
  ].filter((one) => !!one);

  return (
    <FAB.Group
      visible={actions.length > 0}
      open={open}
      onStateChange={(state) => setOpen(state.open)}
      icon={open ? 'close' : 'plus'}
      color="white"
      fabStyle={{ backgroundColor: primary }}
      accessibilityLabel={strings.leaseDetails.securityDeposit.tabTitle}
      actions={actions}
    />
  );
}
