import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { Timeline } from '#/components/cards/Timeline';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { LeadEvent } from '../leadHistory';
import { leadHistory } from '../leadHistory';
import { useContactList } from '../useContactList';

/** What has happened to a lead contact. */
export default function ContactTimeline({ route }: { route: { params: { id: number } } }) {
  const { list, ...record } = useContactList<LeadEvent>('timeline', route.params.id);
  if (!list) return <NotLoaded {...record} />;
  return (
    <CardColumn>
      <GenericCard>
        {!list.length && <Text style={{ color: Colors.label }}>{strings.common.NoData}</Text>}
        <Timeline data={leadHistory(list)} />
      </GenericCard>
    </CardColumn>
  );
}
