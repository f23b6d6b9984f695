import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { openURL } from '#/platform/links';
import type { PolicySummary } from './TenantInsurance';

/** Says when a policy is, or was, in danger for want of a payment, and where that is put right. */
export function PaymentAlert({ policy }: { policy: PolicySummary }) {
  const texts = strings.insurancePolicy;
  const needsFix = policy.isNeedToFixWalletPaymentOption;
  const canAct = needsFix || policy.isWalletPaymentOptionAboutToExpire;
  const hasEnded = policy.status === 'Expired' && policy.subStatus === 'NonPayment';
  if (!canAct && !hasEnded) return null;

  const open = () => openURL(constants.url.gotoInsurance);
  const warning = texts.warningPaymentProcessingProblem.replace(
    '{{date}}',
    toDateDisplayFormat(dayOf(policy.endDate), 'LL'),
  );
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: 10,
        marginTop: 5,
        padding: 12,
        borderRadius: 5,
        backgroundColor: canAct ? Colors.orange_6 : Colors.red_6,
      }}
    >
      {canAct && <Icon source="information-outline" size={20} color={Colors.orange_2} />}
      <View style={{ flex: 1, gap: 8 }}>
        {needsFix && (
          <HtmlRenderer html={warning} baseFontStyle={{ lineHeight: 20, color: Colors.gunPowder }} />
        )}
        {hasEnded && <Text style={{ lineHeight: 20 }}>{texts.errorNonPayment}</Text>}
        {canAct && (
          <>
            <TouchableOpacity
              accessibilityRole="link"
              onPress={open}
              style={{
                paddingVertical: 8,
                paddingHorizontal: 15,
                borderRadius: 20,
                backgroundColor: Colors.orange_2,
              }}
            >
              <Text style={{ fontWeight: '700', textAlign: 'center', color: 'white' }}>
                {needsFix ? texts.fixPaymentProblem : texts.updatePaymentInfo}
              </Text>
            </TouchableOpacity>
            <Text style={{ textAlign: 'center' }}>
              {`${strings.common.or.toUpperCase()} `}
              <Text role="link" onPress={open} style={{ color: Colors.ceruleanBlue }}>
                {texts.changePaymentMethod}
              </Text>
            </Text>
          </>
        )}
      </View>
    </View>
  );
}
