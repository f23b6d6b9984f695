import type { ComponentProps } from 'react';
import { Colors } from '#/components/theme/Colors';
import { getText } from '#/core/texts/strings';
import { Tag } from './Tag';

/** Background and text; every other status is green. */
const colors: Record<string, [string, string]> = {
  Open: ['#e6f7ff', Colors.governorBay],
  Inprogress: ['#e6f7ff', Colors.governorBay],
  Draft: [Colors.grey, '#fff'],
  Closed: [Colors.grey, '#fff'],
  Cancelled: ['#fff1f0', Colors.red_2],
};

type Props = Pick<ComponentProps<typeof Tag>, 'text' | 'label' | 'isBig'>;

/** The status of a call, an application or a lease, as the server names it. */
export function StatusTag({ text, ...props }: Props) {
  if (!text) return null;
  const [backgroundColor, textColor] = colors[text] ?? ['#f6ffed', '#2d7d0a'];
  const name = getText(`enums.status.${text}`) ?? getText(`document.documentStatus.${text}`) ?? text;
  return <Tag {...props} text={name} backgroundColor={backgroundColor} textColor={textColor} />;
}
