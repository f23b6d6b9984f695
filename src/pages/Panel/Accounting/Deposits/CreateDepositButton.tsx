import { CreateMenu } from '#/components/buttons/CreateMenu';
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
  const { createDepositCharge, receiveDepositPayment } = strings.securityDeposit;
  const open = (page: string) => () => NavigationManager.panel.push(page, { leaseId });
  const choices = [
    canCreateDepositCharge && {
      label: createDepositCharge,
      icon: 'file-document-plus-outline',
      onPress: open(leaseId ? 'LeaseDetailDepositCharge' : 'CreateDepositCharge'),
    },
    canAddDepositPayment && {
      label: receiveDepositPayment,
      icon: 'cash-plus',
      onPress: open(leaseId ? 'LeaseDetailReceiveDepositPayment' : 'ReceiveDepositPayment'),
    },
  ].filter((one) => !!one);
  return <CreateMenu label={strings.leaseDetails.securityDeposit.tabTitle} choices={choices} />;
}
