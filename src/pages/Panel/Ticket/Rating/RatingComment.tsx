import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

const limit = 200;

/** A tenant's words about a ticket. Long ones start short. */
export function RatingComment({ children: text }: { children?: string | null }) {
  const [isOpen, setIsOpen] = useState(false);
  if (!text) return null;
  return (
    <View
      style={{ paddingHorizontal: 8, paddingVertical: 3, borderRadius: 5, backgroundColor: Colors.MONO_5 }}
    >
      <Text style={{ fontSize: 15, lineHeight: 20, color: Colors.MONO_1 }}>
        {isOpen ? text : text.slice(0, limit)}
      </Text>
      {text.length > limit && (
        <TouchableOpacity accessibilityRole="button" onPress={() => setIsOpen(!isOpen)}>
          <Text style={{ color: Colors.governorBay }}>
            {isOpen ? strings.common.showLess : strings.common.readMore}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
