import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BoardCard } from '#/components/cards/BoardCard';
import { PageDots } from '#/components/cards/PageDots';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { RatingOverview } from '../Rating/RatingOverview';
import type { RatingDashboard } from '../TicketRating';

interface Summary {
  urgent?: number;
  serious?: number;
  normal?: number;
  totalOpen?: number;
  unRead?: number;
  updated?: number;
  ratingDashboard?: RatingDashboard | null;
}

/** The figures of all open tickets, one card a page. */
export function OpenTicketsSummary({ service }: { service: DataService }) {
  const { data, permissions } = useRecord<Summary>(service, undefined, { isPart: true });
  const [page, setPage] = useState(0);
  if (!data) return null;

  const { summary: texts } = strings.tickets;
  const rating = permissions?.canViewIssueRating && permissions.isRatingEnable && data.ratingDashboard;
  const counts = [
    [texts.totalOpen, data.totalOpen],
    [texts.unread, data.unRead],
    [texts.updated, data.updated],
  ] as const;

  const pages = [
    <View key="priority" style={{ width: 340 }}>
      <PieChartCard
        flatValues
        style={{ flexGrow: 1 }}
        title={texts.priorityTitle}
        data={[
          { title: texts.urgent, value: data.urgent ?? 0, color: Colors.red_3 },
          { title: texts.serious, value: data.serious ?? 0, color: Colors.orange_3 },
          { title: texts.normal, value: data.normal ?? 0, color: Colors.MONO_3 },
        ]}
      />
    </View>,
    <BoardCard key="overview" style={{ width: 320 }} title={texts.currentTicketsTitle}>
      {counts.map(([name, count]) => (
        <View key={name} style={{ flexDirection: 'row' }}>
          <Text style={{ flex: 1, lineHeight: 20, color: Colors.label }}>{name}</Text>
          <Text style={{ lineHeight: 20, fontWeight: '500', color: Colors.MONO_1 }}>{count}</Text>
        </View>
      ))}
    </BoardCard>,
    rating && (
      <BoardCard key="rating" style={{ width: 320 }} title={texts.avgRatingTitle}>
        <Text numberOfLines={1} style={{ fontSize: 13, lineHeight: 16, color: Colors.label }}>
          {texts.avgRatingEmployee}
        </Text>
        <RatingOverview
          onlyShowHead
          avgTitle={texts.yourAvg}
          data={rating}
          ratingScore={rating.averageRatingScoreOfEmployee}
          ratingValue={rating.averageRatingScoreValueOfEmployee}
        />
      </BoardCard>
    ),
  ].filter((one) => !!one);

  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
          // The next dot lights up when a fifth of the width has passed.
          setPage(Math.round(contentOffset.x / layoutMeasurement.width + 0.3))
        }
        contentContainerStyle={{ paddingRight: 10 }}
      >
        {pages}
      </ScrollView>
      <PageDots count={pages.length} page={page} />
    </View>
  );
}
