import type { ComponentType, ReactNode } from 'react';
import { useState } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { strings } from '#/core/texts/strings';

export interface LeaseFormProps {
  leaseId: number;
  /** Stands above the form's fields where the lease was picked: another pick starts the form afresh. */
  leaseRow: ReactNode;
}

type Props = {
  /** Given by the page that opened the form; without it the user picks a lease first. */
  leaseId?: number;
  Form: ComponentType<LeaseFormProps>;
};

/** A form about one lease, whose fields show once it is known which. */
export function OfLease({ leaseId, Form }: Props) {
  const [picked, setPicked] = useState<{ id: number; name: string } | null>(null);
  const [isMissing, setIsMissing] = useState(false);
  const texts = strings.receivePayment;
  const leaseRow = !leaseId && (
    <UntitledRow
      type={RowType.Lease}
      title={texts.lease}
      placeholder={texts.row.lease}
      value={picked?.name}
      onValueChange={setPicked}
      error={isMissing && !picked ? texts.fieldRequired : null}
    />
  );
  const id = leaseId ?? picked?.id;
  if (id) return <Form key={id} leaseId={id} leaseRow={leaseRow} />;
  return (
    <FormPage saveTitle={texts.row.confirm} onSave={() => setIsMissing(true)}>
      <GenericCard>{leaseRow}</GenericCard>
    </FormPage>
  );
}
