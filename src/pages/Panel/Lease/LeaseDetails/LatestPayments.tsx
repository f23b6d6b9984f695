/*
 * Lists a lease's latest payments in one card, each with its effective date and its credit beside
 * a coloured dot. `Lease.toLatestPaymentTransactionCard` supplies the title and the prepared
 * entries, and the component only lays them out.
 */
import { Fragment } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Separator } from '#/components/labels/Separator';
import { strings } from '#/core/texts/strings';
import { DotValue } from '../DotValue';
import type { LeaseJson } from '../Lease';
import { Lease } from '../Lease';

export function LatestPayments({ lease }: { lease: LeaseJson }) {
  const { title, data } = Lease.toLatestPaymentTransactionCard(lease);
  // Without entries the whole card goes, so no title stands over an empty box.
  if (!data.length) return null;
  return (
    <GenericCard title={title}>
      {data.map(({ effectiveOn, credit, keyDotColor }, index) => (
        <Fragment key={index}>
          {index > 0 && <Separator />}
          <KeyValueRow title={strings.leaseDetails.transactions.effectiveOn} value={effectiveOn} />
          <KeyValueRow
            title={strings.common.Credit}
            viewValue={<DotValue color={keyDotColor} text={credit} />}
          />
        </Fragment>
      ))}
    </GenericCard>
  );
}
