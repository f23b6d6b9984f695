import { Tag } from './Tag';

const colors: Record<string, string> = {
  Active: 'green',
  Applied: 'green',
  Paid: 'green',
  Published: 'green',
  GoodStanding: 'green',
  Upcoming: 'blue',
  Credit: 'blue',
  Pending: 'orange',
  Outstanding: 'red',
  Failed: 'red',
};

type Props = { label: string; state?: string | null; text?: string | null };

/** The status beside the title of a list's row, in the colour of what it means; one that is over is grey. */
export const StateTag = ({ label, state, text }: Props) => (
  <Tag label={label} text={text} tagColor={colors[state ?? ''] ?? 'grey'} />
);
