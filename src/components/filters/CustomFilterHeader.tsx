import type { CustomFilters } from '#/core/filters/filterBody';
import { strings } from '#/core/texts/strings';
import { FilterChip } from './FilterChip';

type Props = { customFilters: CustomFilters; onClick: () => void };

/** The chip above a list that opens the list's own filter dialog, with the number of its filters. */
export const CustomFilterHeader = ({ customFilters, onClick }: Props) => (
  <FilterChip
    label={strings.inquiry.customFilters.customFilters}
    icon="filter-variant"
    count={customFilters.filters.length}
    onPress={onClick}
  />
);
