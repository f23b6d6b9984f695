import { View } from 'react-native';
import type { CustomFilters } from '#/core/filters/filterBody';
import { strings } from '#/core/texts/strings';
import { FilterChip } from './FilterChip';

type Props = { customFilters: CustomFilters; onClick: () => void };

/** The chip under a list's search that opens the list's own filter dialog, with the number of its filters. */
export const CustomFilterHeader = ({ customFilters, onClick }: Props) => (
  <View style={{ flexDirection: 'row', paddingHorizontal: 10, paddingBottom: 10 }}>
    <FilterChip
      label={strings.inquiry.customFilters.customFilters}
      icon="filter-variant"
      count={customFilters.filters.length}
      onPress={onClick}
    />
  </View>
);
