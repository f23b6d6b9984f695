import { Colors } from '#/components/theme/Colors';
import { getText } from '#/core/texts/strings';
import { Tag } from './Tag';

const colors: Record<string, [text: string, background: string]> = {
  NonBillable: [Colors.Neutral, Colors.MONO_5],
  BillableToOccupant: [Colors.green_1, Colors.green_6],
  BillableToCondoOwner: [Colors.green_1, Colors.green_6],
};

/** Who pays for working time or for a bill; nothing without a type. */
export function BillTypeTag({ billType }: { billType?: string | null }) {
  if (!billType) return null;
  const [textColor, backgroundColor] = colors[billType] ?? [Colors.governorBay, Colors.patternsBlue];
  return (
    <Tag
      isBig
      text={getText(`billableTypes.billableType-${billType}`) ?? billType}
      textColor={textColor}
      backgroundColor={backgroundColor}
      styles={{ paddingVertical: 5 }}
    />
  );
}
