import { BoardCard } from '#/components/cards/BoardCard';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { bytesToSize } from '#/network/files';
import type { DocumentFigures } from '../documentSummary';
import { sharingSlices, typeSlices } from '../documentSummary';

/** How much the documents take, what they are about and who sees them. */
export function LibrarySummary({ figures }: { figures: DocumentFigures }) {
  const texts = strings.documents.summary;
  const size = () => (
    <BoardCard title={texts.sizeTitle}>
      <Text style={{ fontSize: 20, fontWeight: '700' }}>{bytesToSize(figures.documentsSize)}</Text>
    </BoardCard>
  );
  return (
    <SummaryBoard
      listData={[
        { key: 'size', render: size },
        {
          key: 'types',
          render: () => <PieChartCard flatValues title={texts.typeTitle} data={typeSlices(figures)} />,
        },
        {
          key: 'sharing',
          render: () => (
            <PieChartCard flatValues title={texts.visibleToTenantsTitle} data={sharingSlices(figures)} />
          ),
        },
      ]}
    />
  );
}
