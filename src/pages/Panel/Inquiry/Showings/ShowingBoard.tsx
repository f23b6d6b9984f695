import { BoardCard } from '#/components/cards/BoardCard';
import { CountLine, CountLines } from '#/components/cards/CountLine';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';

/** What the server sends beside the list. */
export interface ShowingFigures {
  totalCountOfUpcoming: number;
  totalCountOfPast: number;
  totalCountOfCancelled: number;
  showingResultStatistics?:
    | {
        showingResult: string | null;
        totalCount: number;
        /** Between 0 and 1. */
        percentage: number;
      }[]
    | null;
}

/** Above the visits: how many there are, and how they went. */
export function ShowingBoard({ data }: { data?: ShowingFigures | null }) {
  const { showings, status, showingResult: results } = strings.showing.dashboard;

  const counts = () => (
    <BoardCard title={showings}>
      <CountLines>
        <CountLine label={status.Upcoming} value={data?.totalCountOfUpcoming} />
        <CountLine label={status.Past} value={data?.totalCountOfPast} />
        <CountLine label={status.Cancelled} value={data?.totalCountOfCancelled} />
      </CountLines>
    </BoardCard>
  );
  const outcomes = () => (
    <PieChartCard
      flatValues
      useApiPercentage
      title={results}
      data={(data?.showingResultStatistics ?? []).map(({ showingResult, totalCount, percentage }, index) => ({
        title: getText(`showing.showingResults.${showingResult}`) ?? strings.showing.showingResults.null,
        value: totalCount,
        percentage,
        color: Colors.pieCardColors[index % Colors.pieCardColors.length],
      }))}
    />
  );
  return (
    <SummaryBoard
      listData={[
        { key: 'counts', render: counts },
        { key: 'results', render: outcomes },
      ]}
    />
  );
}
