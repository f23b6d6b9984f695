import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** Stands above the cards that belong together. */
export const SectionTitle = ({ title }: { title: string }) => (
  <Text
    role="heading"
    style={{ marginTop: 20, marginHorizontal: 20, marginBottom: -5, fontSize: 16, color: Colors.label }}
  >
    {title}
  </Text>
);
