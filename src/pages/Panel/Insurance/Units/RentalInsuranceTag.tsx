import { Tag } from '#/components/labels/Tag';
import { strings } from '#/core/texts/strings';

type Props = {
  /** "Insured", "Uninsured" or "Vacant". */
  status?: string | null;
  /** On the unit's own card a missing insurance stands out. */
  isStrong?: boolean;
};

/** Whether the tenants of a unit are insured, as far as the company knows. */
export function RentalInsuranceTag({ status, isStrong }: Props) {
  const { insured, Unknown, vacant } = strings.common;
  const looks: Record<string, [text: string, tagColor: string]> = {
    Insured: [insured, 'green'],
    Uninsured: [Unknown, isStrong ? 'red' : 'orange'],
    Vacant: [vacant, isStrong ? 'blue' : 'grey'],
  };
  const [text, tagColor] = looks[status ?? ''] ?? [];
  return <Tag text={text} tagColor={tagColor} />;
}
