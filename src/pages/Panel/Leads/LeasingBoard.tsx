import { View } from 'react-native';
import { BoardCard } from '#/components/cards/BoardCard';
import { CountLine } from '#/components/cards/CountLine';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { ProgressLine } from '#/components/cards/ProgressLine';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { TagOutline } from '#/components/cards/TagOutline';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { LeadStatusDot } from './LeadStatusDot';

interface Conversion {
  /** Between 0 and 1. */
  conversionRate?: number | null;
  leaseAgreementStatusList?: string[] | null;
  totalConvertedItemsCount?: number | null;
  totalLeasesCount?: number | null;
}

/** The figures that the server sends beside a list of leads or inquiries. */
export interface LeasingFigures {
  totalItemCount?: number | null;
  itemsCountPerChannel?: { channelName: string; itemCount: number; percentageInTotal: number }[] | null;
  activeLeaseConversionStatistics?: Conversion | null;
  draftLeaseConversionStatistics?: Conversion | null;
}

const texts = {
  leads() {
    const board = strings.leadsContact.dashboard;
    return {
      perChannel: board.leadsPerChannel,
      conversion: board.leadsToLeaseConversion,
      total: board.totalLeads,
      leases: [board.leadsConvertedToLeases, board.uniqueConvertedLeases],
      proposals: [board.leadsConvertedTOLeaseProposals, board.uniqueConvertedLeaseProposals],
    };
  },
  inquiries() {
    const board = strings.inquiryDashboard;
    return {
      perChannel: board.inquiryPerChannel,
      conversion: board.leadConversation,
      total: board.totalInquires,
      leases: [board.inquiresConvertedToLease, board.uniqueConvertedLease],
      proposals: [board.inquiriesConvertedToLeaseProposal, board.uniqueConvertedLeaseProposal],
    };
  },
};

function Conversions({ rate }: { rate?: number | null }) {
  const percent = (rate ?? 0) * 100;
  return <ProgressLine percent={percent} text={`${percent.toFixed(2)} %`} color={Colors.interac} />;
}

type Props = { of: keyof typeof texts; data?: LeasingFigures | null };

/** Above a list of leads or inquiries: where they come from, and how many became leases. */
export function LeasingBoard({ of, data }: Props) {
  const { perChannel, conversion, total, leases, proposals } = texts[of]();
  const { activeLeaseConversionStatistics: active, draftLeaseConversionStatistics: draft } = data ?? {};
  const statuses = active?.leaseAgreementStatusList ?? [];
  const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 } as const;

  const totals = () => (
    <BoardCard title={total}>
      <CountLine label={strings.leadsContact.dashboard.leads} value={data?.totalItemCount} />
    </BoardCard>
  );
  const channels = () => (
    <PieChartCard
      flatValues
      useApiPercentage
      title={perChannel}
      data={(data?.itemsCountPerChannel ?? []).map(
        ({ channelName, itemCount, percentageInTotal }, index) => ({
          title: channelName,
          value: itemCount,
          percentage: percentageInTotal,
          color: Colors.pieCardColors[index % Colors.pieCardColors.length],
        }),
      )}
    />
  );
  const conversions = () => (
    <BoardCard title={conversion} style={{ gap: 2 }}>
      <CountLine label={total} value={data?.totalItemCount} />
      <View style={row}>
        {statuses.map((status, index) => (
          <View key={status} style={row}>
            {index > 0 && <Text>{strings.common.or}</Text>}
            <LeadStatusDot status={status} />
          </View>
        ))}
        <Text>{strings.leases.title}</Text>
      </View>
      <Conversions rate={active?.conversionRate} />
      <CountLine label={leases[0]} value={active?.totalConvertedItemsCount} />
      <CountLine label={leases[1]} value={active?.totalLeasesCount} />
      <View style={[row, { marginTop: 10 }]}>
        <LeadStatusDot status="Pending" />
        <TagOutline color="blue" text={strings.inquiryDashboard.leaseProposal} />
      </View>
      <Conversions rate={draft?.conversionRate} />
      <CountLine label={proposals[0]} value={draft?.totalConvertedItemsCount} />
      <CountLine label={proposals[1]} value={draft?.totalLeasesCount} />
    </BoardCard>
  );
  const pages = [
    { key: 'channels', render: channels },
    { key: 'conversion', render: conversions },
  ];
  return <SummaryBoard listData={of === 'leads' ? [{ key: 'total', render: totals }, ...pages] : pages} />;
}
