import { capitalize } from 'es-toolkit';
import { GreyButton } from '#/components/buttons/GreyButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { CardData } from '#/components/cards/CardData';
import { cardStyles } from '#/components/cards/cardStyles';
import { GenericCard } from '#/components/cards/GenericCard';
import { Tag } from '#/components/labels/Tag';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { PolicyReceipt } from '#/pages/Panel/Insurance/TenantInsurance';
import type { ReceiptReply } from '../LeaseForTenantService';
import { LeaseForTenantService, LeaseReceipt } from '../LeaseForTenantService';
import { describeStatus, paymentStatus } from '../paymentStatus';
import { cardBrand } from './cardBrand';
import { Issuer } from './Issuer';
import { StatusBar } from './StatusBar';

type Props = {
  route: {
    params: {
      /** The payment or refund of a lease. */
      item?: { id: number | string };
      leaseId?: number;
      /** The payment of an insurance policy. */
      id?: number;
    };
  };
};

/** The bar speaks of the payment; under a label of its own a status is one word. */
const wordOf = (status?: string | null) =>
  status && (getText(`enums.status.${capitalize(status)}`) ?? describeStatus(status).text);

/** The receipt of an online payment, for a lease or an insurance policy. */
export default function OnlineReceipt({ route: { params } }: Props) {
  const { item, leaseId, id } = params;
  const { submit, isBusy } = useSubmit();
  const ofLease = item && leaseId ? ([leaseId, item.id] as const) : null;
  const service = new DataService(ofLease ? LeaseReceipt(ofLease[0]) : PolicyReceipt);
  const record = useRecord<ReceiptReply>(service, ofLease ? ofLease[1] : id, { isPart: true });
  const { data: answer } = record;
  if (!answer) return <NotLoaded {...record} />;

  const { leaseDetails, policyReceipt } = strings;
  const texts = leaseDetails.receipt;
  const receipt = answer.receipt ?? {};
  const isRefund = receipt.description === 'Refund';
  const refundId = answer.lastRefundLedgerEntryGeneratedId;
  const openRefund = () =>
    NavigationManager.panel.push('PaymentReceipt', { item: { id: refundId!.split('-')[1] }, leaseId });
  return (
    <CardColumn>
      <GenericCard title={isRefund ? texts.refund : texts.paymentReceipt}>
        <Issuer />
        <StatusBar {...paymentStatus({ ...answer, ...receipt })} />
        {!!refundId && <Tag text={texts.paymentRefunded} tagColor="red" styles={{ marginBottom: 5 }} />}
        {receipt.isDeposit && (
          <Tag text={texts.depositPayment} tagColor="grey" styles={{ marginBottom: 5 }} />
        )}
        <CardData
          isWhole
          data={[
            {
              key: texts.description,
              value: isRefund ? strings.enums['customInvoiceCategory-Refund'] : receipt.description,
            },
            { key: policyReceipt.policyNumber, value: ofLease ? null : answer.id },
            { key: texts.buildings, value: receipt.buildings },
            { key: texts.spaces, value: receipt.spaces },
            { key: policyReceipt.paymentAuthor, value: receipt.paymentAuthor },
            { key: texts.paysafeAuthorizationStatus, value: wordOf(receipt.paysafeAuthorizationStatus) },
            {
              key: texts.refundStatus,
              value: wordOf(receipt.paysafeRefundStatus || receipt.paysafeStandaloneCreditStatus),
            },
            { key: texts.orderId, value: receipt.orderId },
            { key: texts.referenceNumber, value: receipt.referenceNumber },
            { key: texts.authorisationCode, value: receipt.authorisationCode },
            { key: texts.timeStamp, value: receipt.timeStamp },
            { key: texts.cardType, value: cardBrand(receipt.cardType) },
            { key: texts.cardNumber, value: receipt.cardLastDigits },
            { key: texts.paymentMethod, value: receipt.paymentMethod },
            {
              key: texts.refundId,
              value: refundId,
              viewValue: (
                <Text
                  role="link"
                  onPress={openRefund}
                  style={[cardStyles.value, { color: Colors.governorBay }]}
                >
                  {refundId}
                </Text>
              ),
            },
            { key: texts.paymentAmount, value: ofLease && toCurrencyWithDollar(receipt.amount) },
            { key: texts.paymentFee, value: ofLease && toCurrencyWithDollar(receipt.onlinePaymentFee) },
            { key: texts.totalAmount, value: toCurrencyWithDollar(receipt.totalAmount) },
            { key: texts.merchantName, value: receipt.merchantName },
            { key: texts.merchantUrl, value: receipt.merchantUrl },
            { key: texts.memo, value: receipt.transactionDescription },
          ].filter(({ value }) => value)}
        />
      </GenericCard>
      {ofLease && (
        <GreyButton
          title={texts.resendEmail}
          isLoading={isBusy}
          onPress={() =>
            submit(() => LeaseForTenantService.resendEmail(...ofLease), {
              success: leaseDetails.emailSentSuccess,
            })
          }
        />
      )}
    </CardColumn>
  );
}
