import { getText } from '../texts/strings';
import type { FilterType } from './FilterProperty';
import { FilterProperty } from './FilterProperty';

/** What the server tells of one property of a list. */
export interface PropertyMetadata {
  propertyName: string;
  typeName: string;
  filterable?: boolean;
  filterOrder: number;
  isDefaultFilter?: boolean;
  hidden?: boolean;
}

/** Every other type is a LIST. */
const filterTypes: Record<string, FilterType> = {
  enum: 'ENUM',
  int32: 'NUMBER_RANGE',
  decimal: 'NUMBER_RANGE',
  double: 'NUMBER_RANGE',
  single: 'NUMBER_RANGE',
  dateTime: 'DATE',
  boolean: 'BOOL',
};

export const metadataFilterBuilder = {
  /** Sorts the metadata as well: the searched columns follow the same order. */
  buildFilters(metadata: PropertyMetadata[], labelPath: string, excluded: string[] = []): FilterProperty[] {
    const hasOwnButton = ({ isDefaultFilter, propertyName }: PropertyMetadata) =>
      isDefaultFilter &&
      !['isConverted', 'defaultStageFilter'].includes(propertyName) &&
      !(labelPath === 'leases.filter' && propertyName === 'subStatus');

    return metadata
      .sort((a, b) => a.filterOrder - b.filterOrder)
      .filter(
        ({ filterable, propertyName }) =>
          filterable &&
          !excluded.includes(propertyName) &&
          !(labelPath === 'scheduledTicket.filters' && propertyName === 'scheduledIssueStatus'),
      )
      .map((property) => {
        const { propertyName, typeName } = property;
        const label = getText(`${labelPath}.${propertyName}`) || propertyName;
        const type = filterTypes[typeName] ?? 'LIST';
        return hasOwnButton(property)
          ? FilterProperty.state(propertyName, label, type, null, null, true)
          : FilterProperty.state(propertyName, label, type);
      });
  },

  /** The columns that the search text is looked for in. */
  searchColumns: (metadata: PropertyMetadata[]) =>
    metadata.filter(({ hidden }) => hidden === false).map(({ propertyName }) => propertyName),
};
