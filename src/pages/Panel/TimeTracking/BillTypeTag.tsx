import { Tag } from '#/components/cards/Tag';
import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';

/** Who pays for a time entry; nothing without a type. */
export function BillTypeTag({ billType }: { billType?: string | null }) {
  const { nonBillable, billableToOwner, occupant } = strings.teamTime.task.create;
  const looks: Record<string, [text: string, color: string, background: string]> = {
    NonBillable: [nonBillable, Colors.Neutral, Colors.MONO_5],
    BillableToOccupant: [occupant, Colors.green_2, Colors.green_6],
    BillableToCondoOwner: [
      getText('billableTypes.billableType-BillableToCondoOwner')!,
      Colors.green_2,
      Colors.green_6,
    ],
    BillableToOwner: [billableToOwner, Colors.governorBay, Colors.patternsBlue],
  };
  const [text, textColor, backgroundColor] = looks[billType ?? ''] ?? [
    billType,
    Colors.governorBay,
    Colors.patternsBlue,
  ];
  return (
    <Tag
      isBig
      text={text}
      textColor={textColor}
      backgroundColor={backgroundColor}
      styles={{ paddingVertical: 5 }}
    />
  );
}
