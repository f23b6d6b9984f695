import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { textForSubStatus } from './billTexts';

const colors: Record<string, [text: string, background: string]> = {
  PendingReview: [Colors.orange, Colors.lightOrangeBill],
  Overdue: [Colors.error, Colors.errorLight],
};

/** What is special about a bill: it waits for somebody, was denied or is late. */
export function BillSubStatusTag({ billSubStatus }: { billSubStatus?: string | null }) {
  if (billSubStatus === 'None') return null;
  const [textColor, backgroundColor] = colors[billSubStatus ?? ''] ?? [Colors.MONO_2, Colors.MONO_4];
  return (
    <Tag text={textForSubStatus(billSubStatus)} textColor={textColor} backgroundColor={backgroundColor} />
  );
}
