import { CardColumn } from '#/components/cards/CardColumn';
import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { Tag } from '#/components/labels/Tag';
import { roundTo, toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { TenantTransaction } from '../LeaseForTenant';

type Amount = number | null | undefined;

const money = (amount: Amount) => toCurrencyWithDollar(Math.abs(amount ?? 0));
const percent = (rate: Amount) => `${roundTo((rate ?? 0) * 100, 3)} %`;

/** A charge of a lease, with its taxes. */
export default function Invoice({ route }: { route: { params: { item: TenantTransaction } } }) {
  const { item } = route.params;
  const texts = strings.leaseDetails.invoice;
  const isWithheld = item.transactionType === 'WithholdDepositCharge';
  const hasRates = !item.isTaxOverWritten;
  const taxes = item.taxInfoes ?? [];
  const rent = item.transactionType === 'Charge' && strings.enums['customInvoiceCategory-Rent'];
  return (
    <CardColumn>
      <GenericCard title={isWithheld ? texts.withheldDepositDetails : texts.customChargeDetails}>
        {item.isDeposit && (
          <Tag
            text={isWithheld ? texts.withheldDeposit : texts.depositCharge}
            tagColor={isWithheld ? 'blue' : 'yellow'}
          />
        )}
        <CardData
          isWhole
          data={[
            { key: texts.category, value: item.customChargeCategoryName || rent },
            { key: texts.dueDate, value: toDateDisplayFormat(item.effectiveOn) },
            { key: texts.id, value: item.transactionId },
            { key: texts.company, value: item.companyLegalName },
            { key: texts.amount, value: money(item.amount) },
            {
              key: texts['tax-id'],
              value: [item.federalTaxNumber, item.provincialTaxNumber].filter(Boolean).join(' / '),
            },
            { key: texts['tax-name'], value: item.taxGroupName || taxes[0]?.taxName },
            ...(item.taxGroupName ? taxes : []).map(({ taxName, taxRate, taxAmount }) => ({
              key: taxName,
              value: [hasRates && percent(taxRate), money(taxAmount)].filter(Boolean).join(' | '),
            })),
            { key: texts['tax-rate'], value: hasRates && item.taxRate ? percent(item.taxRate) : null },
            { key: texts['tax-amount'], value: item.taxAmount ? money(item.taxAmount) : null },
            {
              key: texts.total,
              value: item.taxAmount ? money(item.taxAmount + (item.amount ?? 0)) : null,
            },
            { key: texts.noteFromManagement, value: item.messageToTenants },
          ].flatMap(({ key, value }) => (value ? { key, value } : []))}
        />
      </GenericCard>
    </CardColumn>
  );
}
