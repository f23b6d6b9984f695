import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import type { TimeSlot } from './availability';

type Props = {
  reservationSlots: TimeSlot[];
  /** Minutes after midnight. */
  selectedTimeSlot: number | null;
  onSelect: (startTimeInMinutes: number) => void;
  disabled?: boolean;
};

/** The free times of a day, by the parts of the day. */
export function AvailableTime({ reservationSlots, selectedTimeSlot, onSelect, disabled }: Props) {
  const { primary } = useAppTheme().colors;
  const { Morning, Afternoon, Evening } = strings.common;
  const periods = { morning: Morning, afternoon: Afternoon, evening: Evening };
  return Object.entries(periods).map(([period, title]) => {
    const slots = reservationSlots.filter(({ slotType }) => slotType === period);
    if (!slots.length) return null;
    return (
      <View key={period} role="radiogroup" aria-label={title} style={{ marginTop: 5 }}>
        <Text style={{ color: Colors.label }}>{title}</Text>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 }}>
          {slots.map(({ text, startTimeInMinutes: start }) => {
            const isSelected = start === selectedTimeSlot;
            return (
              <TouchableOpacity
                key={start}
                accessibilityRole="radio"
                aria-checked={isSelected}
                disabled={disabled}
                onPress={() => onSelect(start)}
                style={{
                  width: 90,
                  height: 40,
                  marginVertical: 5,
                  borderRadius: 22,
                  flexDirection: 'row',
                  alignItems: 'center',
                  justifyContent: 'center',
                  gap: 4,
                  borderWidth: 1,
                  borderColor: isSelected ? primary : Colors.MONO_3,
                  backgroundColor: isSelected ? primary : 'white',
                  opacity: disabled ? 0.5 : 1,
                }}
              >
                {isSelected && <Icon source="check-circle" size={15} color="white" />}
                <Text
                  style={{
                    color: isSelected ? 'white' : Colors.MONO_1,
                    fontWeight: isSelected ? '700' : undefined,
                  }}
                >
                  {text}
                </Text>
              </TouchableOpacity>
            );
          })}
        </View>
      </View>
    );
  });
}
