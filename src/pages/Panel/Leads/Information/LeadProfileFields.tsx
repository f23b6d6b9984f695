import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { strings } from '#/core/texts/strings';
import { IconSwitch } from '../LeadRequestsDetail';
import { habits } from '../personIcons';
import type { InformationForm } from './informationForm';

/** Income and habits of a lead contact. */
export function LeadProfileFields({ form }: { form: InformationForm }) {
  const { leadDetailedProfile, income, cadPerYear } = strings.leadsContact.information;
  return (
    <GenericCard title={leadDetailedProfile}>
      <FormModalRow
        type={RowType.MoneyDollarSignSuffix}
        title={income}
        currencyText={cadPerYear}
        {...form.field('annualIncome')}
        value={form.values.annualIncome ?? undefined}
      />
      {habits().map(({ key, icon, text }) => (
        <IconSwitch key={key} icon={icon} text={text} {...form.field(key)} />
      ))}
    </GenericCard>
  );
}
