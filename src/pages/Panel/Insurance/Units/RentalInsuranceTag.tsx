import { Tag } from '#/components/cards/Tag';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

/** Whether the tenants of a unit are insured, as far as the company knows. */
export function RentalInsuranceTag({ status }: { status?: string | null }) {
  const { insured, Unknown, vacant } = strings.common;
  if (status === 'Insured')
    return (
      <Tag text={insured} textColor={Colors.tag_green_text} backgroundColor={Colors.tag_green_background} />
    );
  if (status === 'Uninsured') return <Tag text={Unknown} tagColor="orange" />;
  if (status === 'Vacant') return <Tag text={vacant} textColor="white" backgroundColor={Colors.MONO_2} />;
  return null;
}
