import { View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { HtmlText } from '#/components/richText/HtmlText';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { openURL } from '#/platform/links';
import { eventData } from './events';
import type { MessageProps } from './MessageProps';

/** Tells tenants what they owe, in the languages of the unit, and lets them pay. */
export function LateReminderPaymentMessage({
  message,
  ticket: { leaseAgreementId },
  user: { type, profile },
}: Pick<MessageProps, 'message' | 'ticket' | 'user'>) {
  const { HasEnglishTenant, HasFrenchTenant, EnglishMessage, FrenchMessage } = eventData(message);
  const canPay = UserModel.isTenant(type) && profile?.tenantCanOnlinePay === 'true' && !!leaseAgreementId;

  return (
    <View>
      {HasEnglishTenant && <HtmlText>{EnglishMessage}</HtmlText>}
      {HasEnglishTenant && HasFrenchTenant && <Text> --</Text>}
      {HasFrenchTenant && <HtmlText>{FrenchMessage}</HtmlText>}
      {canPay && (
        <PrimaryButton
          title={strings.leaseDetails.forTenant.makePayment}
          onPress={() => openURL(constants.url.makePayment(leaseAgreementId))}
        />
      )}
    </View>
  );
}
