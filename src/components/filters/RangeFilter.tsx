import { upperFirst } from 'es-toolkit';
import { Divider } from 'react-native-paper';
import { strings } from '#/core/texts/strings';
import { RangeItem } from './RangeItem';

type Bound = string | number | null;

type Props = {
  _key: string;
  value: Bound[];
  unit?: string | null;
  onSubmit: (key: string, range: Bound[]) => void;
};

/** Edits a number range; every change is reported. */
export function RangeFilter({ _key, value: [from, to], unit, onSubmit }: Props) {
  return (
    <>
      <Divider />
      <RangeItem
        _key="from"
        name={strings.filters.from}
        value={from}
        unit={unit}
        onValueChange={(_end, number) => onSubmit(_key, [number, to])}
      />
      <Divider />
      <RangeItem
        _key="to"
        name={upperFirst(strings.filters.to)}
        value={to}
        unit={unit}
        onValueChange={(_end, number) => onSubmit(_key, [from, number])}
      />
      <Divider />
    </>
  );
}
