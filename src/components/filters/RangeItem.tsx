import { FilterItem } from './FilterItem';
import { NumberPicker } from './NumberPicker';

type Props = {
  _key: string;
  name: string;
  value?: string | number | null;
  unit?: string | null;
  onValueChange: (key: string, value: string) => void;
};

/** One end of a number range. */
export function RangeItem({ _key, name, value, unit, onValueChange }: Props) {
  return (
    <NumberPicker
      title={name}
      value={value}
      onValueChange={(number) => onValueChange(_key, number)}
      render={({ openPicker }) => (
        <FilterItem
          _key={_key}
          name={name}
          type="NUMBER_RANGE"
          value={value}
          unit={unit}
          onPress={openPicker}
        />
      )}
    />
  );
}
