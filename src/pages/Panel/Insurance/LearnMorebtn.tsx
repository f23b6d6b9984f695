import { TouchableOpacity } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Leads to what renters insurance is good for. */
export const LearnMorebtn = ({ onLearnMore }: { onLearnMore: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onLearnMore}
    hitSlop={10}
    style={{ alignSelf: 'center', padding: 8 }}
  >
    <Text style={{ color: Colors.ceruleanBlue }}>{strings.insurance.learnMore}</Text>
  </TouchableOpacity>
);
