import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { FilterType } from '#/core/filters/FilterProperty';
import type { ListView } from './filterNames';
import { filterSummary, filterValueName } from './filterTexts';

type Props = {
  /** The key of the filter. */
  _key: string;
  /** The label, or a value that the filter offers. */
  name: string | null;
  value?: any;
  /** "BOOL" draws a check box, the others say what `value` is. */
  type: FilterType;
  unit?: string | null;
  /** False is a choice of its own, apart from not set. */
  hasThreeValues?: boolean;
  /** Receives the next value and the name from a check box. */
  onPress: (key: string, value?: any, name?: any) => void;
  listViewName?: ListView;
};

/** New leads are open ones to the server. */
export const leadName = (name: string | null, listViewName?: ListView) =>
  listViewName === 'Leads' && name === 'Open' ? 'New' : name;

/** A row of the filter sheets. */
export function FilterItem({
  _key,
  name,
  value = null,
  type,
  unit,
  hasThreeValues,
  onPress,
  listViewName,
}: Props) {
  const isBool = type === 'BOOL';
  const next = hasThreeValues && value !== null ? (value ? false : null) : !value;
  const label = filterValueName(_key, leadName(name, listViewName));
  const summary = [filterSummary(_key, type, value), unit].filter(Boolean).join(' ');
  return (
    <TouchableRipple
      role={isBool ? 'checkbox' : 'button'}
      accessibilityLabel={[label, summary].filter(Boolean).join(': ')}
      aria-checked={isBool ? (hasThreeValues && value === false ? 'mixed' : !!value) : undefined}
      onPress={() => (isBool ? onPress(_key, next, name) : onPress(_key))}
      style={{ minHeight: 60, justifyContent: 'center', paddingHorizontal: 20 }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 }}>
        <Text style={{ flexShrink: 1, fontWeight: '700', color: Colors.MONO_1 }}>{label}</Text>
        {isBool && (
          <View pointerEvents="none" aria-hidden>
            <CustomCheckbox value={value} hasThreeValues={hasThreeValues} />
          </View>
        )}
        {!!summary && (
          <Text style={{ maxWidth: 200, textAlign: 'right', fontSize: 12, color: Colors.label }}>
            {summary}
          </Text>
        )}
      </View>
    </TouchableRipple>
  );
}
