import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { RatingOverview } from '../Rating/RatingOverview';
import type { RatingDashboard } from '../TicketRating';
import { SummaryCard } from './SummaryCard';

/** How tenants rated the tickets that involve the user. */
export function RatingInfo({ rating }: { rating: RatingDashboard }) {
  const { summary } = strings.tickets;
  return (
    <SummaryCard title={summary.avgRatingTitle}>
      <Text style={{ fontSize: 14, color: Colors.MONO_2 }}>{summary.avgRatingEmployee}</Text>
      <RatingOverview
        onlyShowHead
        avgTitle={summary.yourAvg}
        data={rating}
        ratingScore={rating.averageRatingScoreOfEmployee}
        ratingValue={rating.averageRatingScoreValueOfEmployee}
      />
    </SummaryCard>
  );
}
