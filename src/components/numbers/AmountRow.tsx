import type { ComponentProps } from 'react';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { strings } from '#/core/texts/strings';

type Props = Pick<
  ComponentProps<typeof FormModalRow>,
  'value' | 'error' | 'disabled' | 'placeholder' | 'setRef'
> & { onValueChange: (key: 'amount', value: string) => void };

/** The amount of a payment, deposit charge or task, under a title of the form's own. */
export function AmountRow({ onValueChange, ...props }: Props) {
  return (
    <FormModalRow
      {...props}
      type={RowType.Money}
      title={strings.receivePayment.amount}
      isRequired
      withoutTitle
      onValueChange={(amount) => onValueChange('amount', amount)}
    />
  );
}
