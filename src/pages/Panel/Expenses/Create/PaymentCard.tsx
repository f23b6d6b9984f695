import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { getText, strings } from '#/core/texts/strings';
import type { BillFormState } from './useBillForm';

/** How a bill was paid that is paid already. */
export function PaymentCard({ bill, errors, change, options }: BillFormState) {
  const { placeholder, markAsPaid } = strings.billCreate;
  const methods = options.answer?.availablePaymentMethodOptions ?? [];
  return (
    <GenericCard>
      <SwitchRow label={markAsPaid} value={bill.isPaid} onValueChange={(isPaid) => change({ isPaid })} />
      {bill.isPaid && (
        <>
          <UntitledRow
            type={RowType.Select}
            title={placeholder.paymentMethod}
            placeholder={placeholder.paymentMethod}
            options={methods.map((value) => ({
              value,
              name: getText(`filterValues.paymentMethod.${value}`) ?? value,
            }))}
            value={bill.paymentMethod}
            onValueChange={(paymentMethod) => change({ paymentMethod })}
            error={errors.paymentMethod}
          />
          {bill.paymentMethod === 'Check' && (
            <UntitledRow
              type={RowType.String}
              placeholder={placeholder.chequeNumber}
              value={bill.chequeNumber}
              onValueChange={(chequeNumber) => change({ chequeNumber })}
              error={errors.chequeNumber}
            />
          )}
          <UntitledRow
            type={RowType.Date}
            title={placeholder.paymentDate}
            placeholder={placeholder.paymentDate}
            value={bill.paymentDate}
            onValueChange={(paymentDate) => change({ paymentDate })}
            error={errors.paymentDate}
          />
        </>
      )}
    </GenericCard>
  );
}
