import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { getText } from '#/core/texts/strings';

const colors: Record<string, [text: string, background: string]> = {
  GoodStanding: [Colors.ceruleanBlue, Colors.patternsBlue],
  Owing: [Colors.error, Colors.errorLight],
  Credit: [Colors.mountainMeadow, Colors.hummingBird],
};

/** Whether a vendor waits for money. */
export function BalanceTag({ status }: { status?: string | null }) {
  const [textColor, backgroundColor] = colors[status ?? ''] ?? [];
  return (
    <Tag
      text={getText(`vendors.status.${status}`)}
      textColor={textColor}
      backgroundColor={backgroundColor}
      styles={{ borderWidth: 1, borderColor: textColor }}
    />
  );
}
