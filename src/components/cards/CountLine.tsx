import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { label: string; value?: number | string | null };

/** A figure of a summary above a list, after its name. */
export const CountLine = ({ label, value }: Props) => (
  <Text style={{ color: Colors.label }}>
    {label.trim()} <Text style={{ fontWeight: '700', color: Colors.gunPowder }}>{value}</Text>
  </Text>
);
