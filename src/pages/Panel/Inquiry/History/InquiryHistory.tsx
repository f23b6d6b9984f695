import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { Timeline } from '#/components/cards/Timeline';
import type { HistoryEvent } from '../Inquiry';
import { inquiryHistory } from './inquiryHistory';

/** What has happened to an inquiry, as the opener knows it. */
export default function InquiryHistory({ route }: { route: { params?: { histories?: HistoryEvent[] } } }) {
  const histories = route.params?.histories;
  return (
    !!histories && (
      <CardColumn>
        {histories.length > 0 && (
          <GenericCard>
            <Timeline data={inquiryHistory(histories)} />
          </GenericCard>
        )}
      </CardColumn>
    )
  );
}
