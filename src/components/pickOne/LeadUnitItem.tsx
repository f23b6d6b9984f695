import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { SelectItemProps } from './SelectItem';
import { SelectItem } from './SelectItem';

/** The row of a unit, with its second name. */
export function LeadUnitItem(props: SelectItemProps) {
  const { name, secondName } = props.option;
  return (
    <SelectItem {...props}>
      <Text style={{ flex: 1, color: Colors.MONO_1 }}>
        {name} <Text style={{ color: Colors.MONO_2 }}>{secondName}</Text>
      </Text>
    </SelectItem>
  );
}
