/*
 * Lays out a lease's recurring payments for the automatic payment card. A single payment gets its
 * amount, billing day and dates. For several, only tenant name, amount and status show, and an
 * empty list gives no rows at all.
 */
import { Fragment } from 'react';
import { CardData } from '#/components/cards/CardData';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { dayjs } from '#/core/dates';
import { toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { getText, strings } from '#/core/texts/strings';
import type { RecurringPayment } from '../LeaseService';

/** "1st" or "1er". January has all days. */
const ordinal = (day: number) => dayjs(new Date(2000, 0, day)).format('Do');

/** One payment with its dates, or the first two of several in short. */
export function RecurringPaymentRows({ payments }: { payments: RecurringPayment[] }) {
  const texts = strings.leaseDetails.autoPayment;
  if (payments.length === 1) {
    // TypeScript doesn't narrow an array by its length, so the cast states what the check above
    // has just proved: the first element exists.
    const [payment] = payments as [RecurringPayment];
    // A null, missing or 0 day gives `false` as the row's value, and `ordinal` isn't called. A day
    // of 3 becomes 3 January 2000 and so "3rd" in English.
    const { monthlyBillingDay: day } = payment;
    return (
      <CardData
        data={KeyValueCard.rows([
          [texts.currentAmount, toCurrencyWithDollar(payment.amount)],
          [texts.autoPaymentDate, !!day && strings.formatString(texts.everyBillingDay, ordinal(day))],
          [texts.nextPaymentDate, toDateDisplayFormat(payment.nextScheduledPaymentDate)],
          [texts.finalPaymentDate, toDateDisplayFormat(payment.recurringPaymentBillingEnd)],
          [texts.resumeBillingDate, payment.resumeBillingDate],
        ])}
      />
    );
  }
  // Five payments show as the first two with one separator between them, since index 0 gets none.
  // The component returns a bare array here, which is why each fragment needs a key.
  return payments.slice(0, 2).map(({ tenantName, amount, status }, index) => (
    <Fragment key={index}>
      {index > 0 && <Separator />}
      <KeyValueRow title={strings.common.Name} value={tenantName} />
      <KeyValueRow title={texts.currentAmount} value={toCurrencyWithDollar(amount)} />
      <KeyValueRow
        title={strings.leases.filter.status}
        value={getText(`enums.status.${status}`)}
        valueColor={status === 'Active' ? Colors.green : Colors.ceruleanBlue}
      />
    </Fragment>
  ));
}
