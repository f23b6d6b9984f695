import { sortBy, sumBy } from 'es-toolkit';
import type { PieChartItem } from '#/components/cards/PieChartCard';
import { Colors } from '#/components/theme/Colors';
import { stringToColour } from '#/components/theme/stringToColour';
import { getText } from '#/core/texts/strings';

/** The counts of the library, with the colours of those that have one of their own. */
const countColors: Record<string, string | null> = {
  buildingDocumentsCount: Colors.interac,
  employeeDocumentsCount: Colors.creditCard,
  issueDocumentsCount: Colors.cash,
  landlordDocumentsCount: Colors.check,
  leaseDocumentsCount: Colors.wireTransfer,
  tenantDocumentsCount: Colors.bankDraft,
  leadDocumentsCount: null,
  leadContactDocumentsCount: null,
  inquiryDocumentsCount: null,
  unitDocumentsCount: Colors.preAuthorizedDebit,
  vendorDocumentsCount: null,
  ownerDocumentsCount: null,
  companyDocumentsCount: null,
  associationDocumentsCount: null,
  digitalDocumentsCount: null,
};

export type DocumentFigures = { documentsSize: number; documentsCount: number } & Record<string, number>;

const slice = (key: string, value = 0): PieChartItem => ({
  title: getText(`filterValues.documentType.${key}`) ?? key,
  value,
  color: countColors[key] ?? stringToColour(key),
});

/** The nine kinds with the most documents, and the rest in one. */
export function typeSlices(figures: DocumentFigures) {
  const all = Object.keys(countColors).map((key) => slice(key, figures[key]));
  const largest = sortBy(all, [({ value }) => -value]).slice(0, 9);
  const others = figures.documentsCount - sumBy(largest, ({ value }) => value);
  return [...largest, slice('otherDocumentsCount', others)];
}

export const sharingSlices = (figures: DocumentFigures) =>
  ['visibleToTenants', 'disableToTenants'].map((key) => slice(key, figures[key]));
