import { CreateButton } from '#/components/buttons/CreateButton';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

/** Opens the payment form, which then asks for the lease. */
export const ReceivePaymentButton = () => (
  <CreateButton
    label={strings.receivePayment.addPayment}
    onPress={() => NavigationManager.panel.goTo('ReceivePayment')}
  />
);
