import { useState } from 'react';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Sample } from '#/components/Sample';
import { Text } from '#/components/theme/Text';
import type { Dayjs } from '#/core/dates';
import { toCustomFilters } from '#/core/filters/customFilters';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { CustomFilterHeader } from './CustomFilterHeader';
import { CustomFiltersDialog } from './CustomFiltersDialog';
import { DateRangeFilter } from './DateRangeFilter';
import { FilterModal } from './FilterModal';

const makeFilters = (): FilterProperty[] => {
  const { documentType, tags, visibleToTenants, addedDate, fileSize } = strings.managerDocuments.filter;
  return [
    {
      ...FilterProperty.state('status', documentType, 'ENUM'),
      values: ['Open', 'Closed', 'Spam', 'Accepted', null],
    },
    { ...FilterProperty.state('buildings', tags, 'LIST'), values: ['12 Elm', '14 Elm', '16 Elm', '18 Elm'] },
    FilterProperty.state('visibleToTenants', visibleToTenants, 'BOOL'),
    FilterProperty.state('addedDate', addedDate, 'DATE'),
    FilterProperty.state('fileSize', fileSize, 'NUMBER_RANGE', 'MB'),
  ];
};

export default function FilterSamples() {
  const [filters, setFilters] = useState(makeFilters);
  const [isOpen, setIsOpen] = useState(false);
  const [count, setCount] = useState(0);
  const [isRange, setRange] = useState(true);
  const [dates, setDates] = useState<{ from?: Dayjs; to?: Dayjs }>({});
  const [custom, setCustom] = useState(() => toCustomFilters({ date: 'LAST_30_DAYS' }, { date: 'created' }));
  const [isCustomOpen, setIsCustomOpen] = useState(false);

  return (
    <>
      <Sample
        name="FilterModal"
        when="The filters of a list that SearchList doesn’t draw. It tells how many are set."
      >
        <SecondaryButton title={strings.common.view} onPress={() => setIsOpen(true)} />
        <Text>{count}</Text>
      </Sample>
      <Sample name="DateRangeFilter" when="A date or a range in a filter of one’s own.">
        <DateRangeFilter
          isRange={isRange}
          setRange={setRange}
          fromDate={dates.from}
          toDate={dates.to}
          onChange={(which, date) => setDates({ ...dates, [which]: date })}
        />
      </Sample>
      <Sample
        name="CustomFiltersDialog"
        when="What the bar above a list of leads or inquiries leaves out; CustomFilterHeader opens it."
      >
        <CustomFilterHeader customFilters={custom} onClick={() => setIsCustomOpen(true)} />
      </Sample>
      {isCustomOpen && (
        <CustomFiltersDialog
          choices={custom.plainFilters}
          fields={{ date: 'created' }}
          dateLabel={strings.common.Date}
          datePresets={[{ name: strings.customFilters.date.last30Days, value: 'LAST_30_DAYS' }]}
          onFinish={setCustom}
          hideModal={() => setIsCustomOpen(false)}
        />
      )}
      <FilterModal
        filters={filters}
        isVisible={isOpen}
        submit={setFilters}
        onClose={(set) => {
          setIsOpen(false);
          setCount(set);
        }}
      />
    </>
  );
}
