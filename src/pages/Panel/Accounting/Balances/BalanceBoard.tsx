import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BoardCard } from '#/components/cards/BoardCard';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { useToday } from '#/frame/useNow';
import { AmountLine } from '../AmountLine';
import { Balance } from '../Balance';
import { useFigures } from '../useFigures';

interface BalanceFigures {
  totalBalance?: number;
  balanceCurrentMonth?: number;
  balanceLastMonth?: number;
  balanceBeforeLastMonth?: number;
  // The server's own spelling.
  leaseBalanceStatusOwningCount?: number;
  leaseBalanceStatusPaidCount?: number;
  leaseBalanceStatusCreditCount?: number;
  leaseBalanceStatusNotApplicableCount?: number;
  receivedCurrentMonth?: number;
  /** Shares of 1. */
  revenueGrowthMonthToDatePercentage?: number;
  revenueYearToDateCurrentYear?: number;
  revenueGrowthYearToDatePercentage?: number;
}

function Growth({ growth = 0, than }: { growth?: number; than: string }) {
  const [icon, color] = growth > 0 ? ['arrow-up', Colors.green_2] : ['arrow-down', Colors.red];
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <Icon source={icon} size={16} color={color} />
      <Text style={{ fontSize: 14, lineHeight: 18, color }}>{`${(growth * 100).toFixed(1)}% `}</Text>
      <Text style={{ fontSize: 14, lineHeight: 18, color: Colors.label }}>{`(vs. ${than})`}</Text>
    </View>
  );
}

/** What all leases owe and have paid. */
export function BalanceBoard() {
  const { lastAdded } = useSelector(({ panel }: RootState) => panel.transaction);
  const figures = useFigures<BalanceFigures>(Balance, lastAdded);
  const today = readDate(useToday());
  if (!figures) return null;
  const texts = strings.balance.overview;
  const { Owing, Paid, Credit, NA, YTD } = strings.common;
  const lastYear = today.subtract(1, 'year');

  return (
    <SummaryBoard
      listData={[
        {
          key: 'total-balance',
          render: () => (
            <BoardCard title={texts.balanceOverview}>
              {(
                [
                  [texts.totalBalance, figures.totalBalance],
                  [texts.balanceOfCurrentMonthToDate, figures.balanceCurrentMonth],
                  [texts.balanceOfLastMonth, figures.balanceLastMonth],
                  [texts.balanceBeforeLastMonth, figures.balanceBeforeLastMonth],
                ] as const
              ).map(([label, amount]) => (
                <AmountLine key={label} label={label} amount={amount} color={Colors.red} />
              ))}
            </BoardCard>
          ),
        },
        {
          key: 'total-late-owed',
          render: () => (
            <PieChartCard
              flatValues
              title={texts.leaseBalanceStatusOverview}
              data={[
                { title: Owing, value: figures.leaseBalanceStatusOwningCount ?? 0, color: Colors.blue_4 },
                { title: Paid, value: figures.leaseBalanceStatusPaidCount ?? 0, color: Colors.green_3 },
                { title: Credit, value: figures.leaseBalanceStatusCreditCount ?? 0, color: Colors.green_1 },
                {
                  title: NA,
                  value: figures.leaseBalanceStatusNotApplicableCount ?? 0,
                  color: Colors.yellow_2,
                },
              ]}
            />
          ),
        },
        {
          key: 'total-received',
          render: () => (
            <BoardCard title={texts.revenueOverview}>
              <AmountLine label={today.format('MMMM YYYY')} amount={figures.receivedCurrentMonth}>
                <Growth
                  growth={figures.revenueGrowthMonthToDatePercentage}
                  than={lastYear.format('MMMM YYYY')}
                />
              </AmountLine>
              <AmountLine
                label={`${YTD} ${today.format('YYYY')}`}
                amount={figures.revenueYearToDateCurrentYear}
              >
                <Growth
                  growth={figures.revenueGrowthYearToDatePercentage}
                  than={`${YTD} ${lastYear.format('YYYY')}`}
                />
              </AmountLine>
            </BoardCard>
          ),
        },
      ]}
    />
  );
}
