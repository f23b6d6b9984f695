import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { leaseTexts } from '#/pages/Panel/Lease/leaseTexts';

type Value = string | null | undefined;

const isOneOf = (status: Value, ...statuses: string[]) => statuses.includes(status?.toLowerCase() ?? '');

/** The server's words about transactions: texts and colours. */
export const transactionTexts = {
  textForStatus: leaseTexts.textForStatus,

  textForTransactionType(type: Value) {
    const { customCharge, payment, discount } = strings.transaction.row;
    const texts: Record<string, string> = {
      CustomCharge: customCharge,
      Payment: payment,
      Discount: discount,
    };
    return texts[type ?? ''] ?? type;
  },

  colorForStatus(status: Value) {
    if (!status) return null;
    if (isOneOf(status, 'applied')) return Colors.lightGreen;
    if (isOneOf(status, 'upcoming')) return Colors.cornflowerBlue;
    return isOneOf(status, 'expired') ? Colors.error : Colors.warmGrey;
  },

  colorForPaymentMethod(method: Value) {
    const { interac, creditCard, cash, check, wireTransfer, bankDraft, preAuthorizedDebit, directDebit } =
      Colors;
    const colors: Record<string, string> = {
      Interac: interac,
      CreditCard: creditCard,
      Cash: cash,
      Check: check,
      WireTransfer: wireTransfer,
      BankDraft: bankDraft,
      PreAuthorizedDebit: preAuthorizedDebit,
      DirectDebit: directDebit,
    };
    return colors[method ?? ''] ?? Colors.warmGrey;
  },

  colorForPaymentType(type: Value) {
    if (type === 'Online') return Colors.cash;
    return type === 'ManuallyEntered' ? Colors.interac : Colors.creditCard;
  },

  isCancelled: (status: Value) => isOneOf(status, 'cancelled'),

  isActivePayment: ({ transactionType, status }: { transactionType?: Value; status?: Value }) =>
    transactionType === 'Payment' && !isOneOf(status, 'cancelled', 'expired'),
};
