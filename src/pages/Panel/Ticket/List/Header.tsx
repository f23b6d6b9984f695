import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PageDots } from '#/components/cards/PageDots';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { Ticket } from '../Ticket';
import type { RatingDashboard } from '../TicketRating';
import { RatingInfo } from './RatingInfo';
import { SummaryCard } from './SummaryCard';
import { useDetails } from './useDetails';

interface Summary {
  urgent?: number;
  serious?: number;
  normal?: number;
  totalOpen?: number;
  unRead?: number;
  updated?: number;
  ratingDashboard?: RatingDashboard | null;
}

const service = new DataService(Ticket('OPEN', 'SUMMARY'));

/** The figures of all open tickets, one card a page. A higher count loads them again. */
export function Header({ reloadCount }: { reloadCount: number }) {
  const { data, permissions } = useDetails<Summary>(service, undefined, reloadCount);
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
    <SummaryCard key="overview" title={texts.currentTicketsTitle}>
      {counts.map(([name, count]) => (
        <View key={name} style={{ flexDirection: 'row', paddingVertical: 4 }}>
          <Text style={{ flex: 1, color: Colors.label }}>{name}</Text>
          <Text style={{ fontWeight: '500', color: Colors.MONO_1 }}>{count}</Text>
        </View>
      ))}
    </SummaryCard>,
    rating && <RatingInfo key="rating" rating={rating} />,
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
