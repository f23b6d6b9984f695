import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { View } from 'react-native';
import { BoardCard } from '#/components/cards/BoardCard';
import { CountLine, CountLines } from '#/components/cards/CountLine';
import { InRow } from '#/components/cards/Fact';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { ProgressLine } from '#/components/cards/ProgressLine';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { TagOutline } from '#/components/labels/TagOutline';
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

type Count = [label: string, value?: number | null];

const small = { fontSize: 15, lineHeight: 20 };
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 } as const;

/** What part of them became something, and how many these are. */
function ConversionLines({ rate, to, counts }: { rate?: number | null; to: ReactNode; counts: Count[] }) {
  const percent = (rate ?? 0) * 100;
  return (
    <View style={{ gap: 2 }}>
      <View style={row}>
        {to}
        <Text style={[small, { marginLeft: 'auto' }]}>{`${percent.toFixed(2)} %`}</Text>
      </View>
      <ProgressLine percent={percent} color={Colors.interac} />
      <CountLines>
        {counts.map(([label, value]) => (
          <CountLine key={label} label={label} value={value} />
        ))}
      </CountLines>
    </View>
  );
}

type Props = { of: keyof typeof texts; data?: LeasingFigures | null };

/** Above a list of leads or inquiries: where they come from, and how many became leases. */
export function LeasingBoard({ of, data }: Props) {
  const { perChannel, conversion, total, leases, proposals } = texts[of]();
  const { activeLeaseConversionStatistics: active, draftLeaseConversionStatistics: draft } = data ?? {};
  const statuses = active?.leaseAgreementStatusList ?? [];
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
    <BoardCard title={conversion} style={{ gap: 4 }}>
      <ConversionLines
        rate={active?.conversionRate}
        counts={[
          [total, data?.totalItemCount],
          [leases[0], active?.totalConvertedItemsCount],
          [leases[1], active?.totalLeasesCount],
        ]}
        to={
          <>
            {statuses.map((status, index) => (
              <Fragment key={status}>
                {index > 0 && <Text style={small}>{strings.common.or}</Text>}
                <LeadStatusDot status={status} />
              </Fragment>
            ))}
            <Text style={small}>{strings.leases.title}</Text>
          </>
        }
      />
      <ConversionLines
        rate={draft?.conversionRate}
        counts={[
          [proposals[0], draft?.totalConvertedItemsCount],
          [proposals[1], draft?.totalLeasesCount],
        ]}
        to={
          <InRow value="whole">
            <LeadStatusDot status="Pending" />
            <TagOutline color="blue" text={strings.inquiryDashboard.leaseProposal} />
          </InRow>
        }
      />
    </BoardCard>
  );
  const pages = [
    { key: 'channels', render: channels },
    { key: 'conversion', render: conversions },
  ];
  return <SummaryBoard listData={of === 'leads' ? [{ key: 'total', render: totals }, ...pages] : pages} />;
}
