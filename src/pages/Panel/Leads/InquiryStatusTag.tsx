import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { getText } from '#/core/texts/strings';

/** Where an inquiry stands. One that is not closed is open, whatever else it is called. */
export function InquiryStatusTag({ status }: { status?: string | null }) {
  const isClosed = status === 'Closed';
  return (
    <Tag
      isBig
      text={status && (getText(`inquiry.inquiryStatus.${status}`) ?? status)}
      textColor={isClosed ? Colors.MONO_2 : Colors.green_2}
      backgroundColor={isClosed ? Colors.MONO_5 : Colors.green_6}
    />
  );
}
