import { ScrollView } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { HtmlText } from './HtmlText';

/** What others have written while a text was being changed, to be read before that one replaces it. */
export const NewerText = ({ children }: { children: string }) => (
  <ScrollView
    style={{ flexGrow: 0, maxHeight: 160, backgroundColor: Colors.patternsBlue }}
    contentContainerStyle={{ padding: 10 }}
  >
    <Text style={{ marginBottom: 4, color: Colors.label }}>{strings.editNote.changedMeanwhile}</Text>
    <HtmlText>{children}</HtmlText>
  </ScrollView>
);
