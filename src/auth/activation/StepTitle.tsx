import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** What a step is about, and what to do. */
export function StepTitle({ title, text }: { title: string; text: string }) {
  return (
    <>
      <Text accessibilityRole="header" style={{ fontSize: 18, fontWeight: '700', color: Colors.MONO_1 }}>
        {title}
      </Text>
      <Text style={{ color: Colors.label, marginBottom: 20 }}>{text}</Text>
    </>
  );
}
