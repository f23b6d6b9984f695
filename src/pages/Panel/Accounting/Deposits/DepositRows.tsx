import { CardData } from '#/components/cards/CardData';
import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { DepositTransactionRow } from '../SecurityDeposit';
import { SecurityDepositTransaction } from '../SecurityDeposit';

/** Labels and values of a card; what is empty has no row. */
export const Rows = ({ of }: { of: Parameters<typeof KeyValueCard.rows>[0] }) => (
  <CardData data={KeyValueCard.rows(of)} />
);

export const TagRow = ({ label, tag }: { label: string; tag: { text?: string; tagColor: string } }) => (
  <KeyValueRow isPlain title={label} viewValue={<Tag {...tag} />} />
);

/** How a deposit entry stands and what it is. */
export function DepositTags({ status, type }: { status?: string | null; type?: string | null }) {
  const labels = strings.securityDeposit.transaction.filters;
  return (
    <>
      {!!status && (
        <TagRow
          label={labels.transactionStatus}
          tag={SecurityDepositTransaction.textAndColorForDepositStatus(status)}
        />
      )}
      {!!type && (
        <TagRow
          label={labels.depositTransactionType}
          tag={SecurityDepositTransaction.textAndColorForTransactionType(type)}
        />
      )}
    </>
  );
}

/** What the entry is worth, and from when on. */
export function DepositAmounts({
  effectiveOn,
  debit,
  credit,
  customChargeCategoryName,
}: Partial<DepositTransactionRow>) {
  const labels = strings.securityDeposit.transaction.filters;
  const money = (amount?: number | null) => (amount && amount > 0 ? toCurrencyWithDollar(amount) : null);
  return (
    <>
      <FactLine wraps>
        <KeyValueRow title={labels.effectiveOn} value={toDateDisplayFormat(effectiveOn)} />
        <KeyValueRow isAmount title={labels.debit} value={money(debit)} />
        <KeyValueRow isAmount title={labels.credit} value={money(credit)} />
      </FactLine>
      <KeyValueRow isPlain title={labels.customChargeCategoryName} value={customChargeCategoryName} />
    </>
  );
}
