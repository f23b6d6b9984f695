import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { textStyles } from '#/components/theme/textStyles';

type Props = { title?: string; isRequired?: boolean };

/** The title of a form field. */
export function TextLabel({ title, isRequired }: Props) {
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      {isRequired && (
        <Text aria-hidden style={{ color: Colors.error, fontSize: 8, marginRight: 5 }}>
          ✻
        </Text>
      )}
      <Text style={textStyles.formTitle}>{title}</Text>
    </View>
  );
}
