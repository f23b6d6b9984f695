import { TagOutline } from '#/components/labels/TagOutline';
import { getText } from '#/core/texts/strings';

/** What can be told of a visit: where it stands, whether the agent has confirmed it, and how it went. */
const kinds = {
  status: { texts: 'enums.status', colors: { Upcoming: 'blue', Past: 'orange', Pending: 'pink' } },
  state: { texts: 'enums.status', colors: { Pending: 'pink', Confirmed: 'lime' } },
  result: {
    texts: 'showing.showingResults',
    colors: {
      NotInterested: 'yellow',
      Completed: 'green',
      PendingReschedule: 'orange',
      Rescheduled: 'orange',
      CancelledByAgent: 'red',
      DidNotShowUp: 'pink',
    },
  },
};

type Props = { kind?: keyof typeof kinds; value?: string | null };

export function ShowingStatusTag({ kind = 'status', value }: Props) {
  const { texts, colors } = kinds[kind];
  const text = getText(`${texts}.${value ?? null}`) ?? value;
  if (!text) return null;
  return <TagOutline color={(colors as Record<string, string>)[value ?? ''] ?? 'lightGrey'} text={text} />;
}
