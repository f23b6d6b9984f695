import { partition } from 'es-toolkit';
import { SelectValue } from '#/core/records/SelectValue';
import { strings } from '#/core/texts/strings';
import type { Issue, RecipientType } from '../Issue';

const expenseAndTimeOptionKeys = [
  'includeExpenseSummary',
  'includeAppendedExpenses',
  'includeTimeEntrySummary',
  'includeRawTimeEntries',
];

/** What the server offers that is not an option of its own here. */
const excluded = ['includeExpenseAndOrTimeEntry', 'onlyShowTenantsInBuilding', 'tenantIds'];

/** Expenses and times stand below a line. */
function inGroups(options: SelectValue<string>[], recipientType?: RecipientType) {
  const [costs, contents] = partition(options, ({ value }) => expenseAndTimeOptionKeys.includes(value));
  if (recipientType === 'TenantRecipients')
    contents.push({ name: strings.selectValues.ticketPrintOptions.onlyShowTenants, value: 'showTenantOnly' });
  const line = contents.length && costs.length ? [{ name: strings.common.All, value: 'SeparateLine' }] : [];
  return [...contents, ...line, ...costs];
}

/** The choices of the export dialog, in their order. */
export const exportOptions = ({ defaultPrintOptions, recipientType }: Issue) =>
  inGroups(
    SelectValue.fromJsonBoolObject(
      defaultPrintOptions ?? {},
      SelectValue.DATA_TYPE.ticketPrintOptions,
      excluded,
    ),
    recipientType,
  );

/** The export request: only what was ticked. */
export function toExportForm(ticked: string[], tenantIds: number[]) {
  const keys = ticked.filter((value) => value !== 'SeparateLine' && value !== 'showTenantOnly');
  return {
    ...Object.fromEntries(keys.map((key) => [key, true])),
    ...(ticked.includes('showTenantOnly') && { onlyShowTenantsInBuilding: true, tenantIds }),
  };
}
