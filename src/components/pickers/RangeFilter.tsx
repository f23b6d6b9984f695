import { upperFirst } from 'es-toolkit';
import { useState } from 'react';
import { Divider } from 'react-native-paper';
import { strings } from '#/core/texts/strings';
import { RangeItem } from './RangeItem';

type Bound = string | number | null;

type Props = {
  _key: string;
  /** Read when the editor appears. */
  value?: Bound[] | null;
  unit?: string | null;
  onSubmit: (key: string, range: Bound[]) => void;
};

/** Edits a number range; every change is reported. */
export function RangeFilter({ _key, value, unit, onSubmit }: Props) {
  const [[from, to], setRange] = useState(value ?? [null, null]);
  const submit = (range: Bound[]) => {
    setRange(range);
    onSubmit(_key, range);
  };
  return (
    <>
      <Divider />
      <RangeItem
        _key="from"
        name={strings.filters.from}
        value={from}
        unit={unit}
        onValueChange={(_end, number) => submit([number, to])}
      />
      <Divider />
      <RangeItem
        _key="to"
        name={upperFirst(strings.filters.to)}
        value={to}
        unit={unit}
        onValueChange={(_end, number) => submit([from, number])}
      />
      <Divider />
    </>
  );
}
