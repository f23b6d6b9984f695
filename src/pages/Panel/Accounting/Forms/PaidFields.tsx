import type { ComponentProps } from 'react';
import { RowType } from '#/components/forms/FormModalRow';
import { UntitledRow } from '#/components/forms/UntitledRow';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { strings } from '#/core/texts/strings';
import type { LeaseJson } from '#/pages/Panel/Lease/Lease';
import { tenantChoices } from './ledgerForms';

type RowProps = Partial<ComponentProps<typeof UntitledRow>>;

type Props = {
  /** Of the form. */
  field: (name: 'paymentMethod' | 'datePaid' | 'tenant') => any;
  lease?: LeaseJson;
  methods: SelectOption<string>[];
  method?: RowProps;
  day?: RowProps;
};

/** How, when and by whom something was paid. */
export function PaidFields({ field, lease, methods, method, day }: Props) {
  const texts = strings.receivePayment;
  return (
    <>
      <UntitledRow
        type={RowType.Select}
        title={texts.paymentMethod}
        placeholder={texts.row.paymentMethod}
        options={methods}
        {...field('paymentMethod')}
        {...method}
      />
      <UntitledRow
        type={RowType.Date}
        title={texts.datePaid}
        placeholder={texts.row.effectiveOn}
        {...field('datePaid')}
        {...day}
      />
      <UntitledRow
        type={RowType.Select}
        title={texts.tenant}
        placeholder={texts.row.tenant}
        options={tenantChoices(lease)}
        autoSelect={false}
        {...field('tenant')}
      />
    </>
  );
}
