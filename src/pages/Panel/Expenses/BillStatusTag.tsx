import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { textForBillStatus } from './billTexts';

const { error, errorLight, orange, lightOrangeBill, green, successLight } = Colors;
const colors: Record<string, [text: string, background: string]> = {
  NotPaid: [error, errorLight],
  PartiallyPaid: [orange, lightOrangeBill],
  Paid: [green, successLight],
  Active: [green, successLight],
  Expired: [error, errorLight],
};

/** How far a bill is paid, or whether a recurring one still runs. */
export function BillStatusTag({ status }: { status?: string | null }) {
  const [textColor, backgroundColor] = colors[status ?? ''] ?? [Colors.MONO_2, Colors.MONO_4];
  return (
    <Tag
      text={textForBillStatus(status)}
      textColor={textColor}
      backgroundColor={backgroundColor}
      styles={{ borderWidth: 1, borderColor: textColor }}
    />
  );
}
