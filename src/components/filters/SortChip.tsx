import { useState } from 'react';
import type { SortField } from '#/components/lists/listQuery';
import { PickerAndroid } from '#/components/pickOne/PickerAndroid';
import { strings } from '#/core/texts/strings';
import { FilterChip } from './FilterChip';

type Props = { fields: SortField[]; order: string | undefined; onChange: (order: string) => void };

/** The order of a list, among its filters; marked when it isn't the first one. */
export function SortChip({ fields, order, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { sortBy } = strings.search;
  const title = sortBy.replace(/\s*:\s*$/, '');
  const chosen = fields.find(({ value }) => value === order);
  return (
    <>
      <FilterChip
        label={title}
        name={sortBy + (chosen?.name ?? '')}
        icon="sort"
        isActive={!!chosen && chosen !== fields[0]}
        onPress={() => setIsOpen(true)}
      />
      <PickerAndroid
        mode="options"
        useModal
        visible={isOpen}
        title={title}
        options={fields}
        selectedValue={order}
        onValueChange={onChange}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
