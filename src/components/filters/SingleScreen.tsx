import { useState } from 'react';
import { ModalBar } from '#/components/dialogs/ModalBar';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { FilterValues } from './FilterValues';
import type { ListView } from './filterNames';

type Props = {
  filter: FilterProperty;
  onDone: (filter: FilterProperty) => void;
  onCancel: () => void;
  listViewName?: ListView;
};

/** The sheet of one filter. */
export function SingleScreen({ filter: given, onDone, onCancel, listViewName }: Props) {
  // What is on offer may change while the sheet is open; what was ticked stays.
  const [value, setValue] = useState(given.value);
  const filter = { ...given, value };
  return (
    <>
      <ModalBar
        isSingle
        onCancel={onCancel}
        onClearAll={() => setValue(FilterProperty.defaultValue(filter.type))}
        onDone={() => onDone(filter)}
      />
      <FilterValues
        filter={filter}
        onSelect={(_key, chosen, item) => setValue(FilterProperty.setValue(filter, chosen, item).value)}
        listViewName={listViewName}
      />
    </>
  );
}
