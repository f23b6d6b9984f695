import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BoardCard } from '#/components/cards/BoardCard';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { readDate } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { useToday } from '#/frame/useNow';
import { AmountLine } from '../AmountLine';
import { Transaction } from '../Transaction';
import { useFigures } from '../useFigures';

interface TransactionFigures {
  receivedCurrentMonth?: number;
  receivedLastMonth?: number;
  receivedLastLastMonth?: number;
  /** Shares of 1. */
  paymentMethodStatistics?: { paymentMethod: string | null; percentage: number }[];
  paymentTypeStatistics?: { paymentType: string | null; percentage: number }[];
}

/** When and how payments came in. */
export function TransactionBoard() {
  const { lastAdded } = useSelector(({ panel }: RootState) => panel.transaction);
  const figures = useFigures<TransactionFigures>(Transaction, lastAdded);
  const today = readDate(useToday());
  if (!figures) return null;
  const texts = strings.transaction.overview;
  const received = [figures.receivedCurrentMonth, figures.receivedLastMonth, figures.receivedLastLastMonth];

  return (
    <SummaryBoard
      listData={[
        {
          key: 'payment-received',
          render: () => (
            <BoardCard title={texts.paymentReceivedByPeriod}>
              {received.map((amount, monthsAgo) => {
                const month = today.subtract(monthsAgo, 'month');
                const end = monthsAgo ? toDateDisplayFormat(month.endOf('month')) : strings.common.Today;
                return (
                  <AmountLine
                    key={monthsAgo}
                    label={`${toDateDisplayFormat(month.startOf('month'))} - ${end}`}
                    amount={amount}
                  />
                );
              })}
            </BoardCard>
          ),
        },
        {
          key: 'payment-method-90',
          render: () => (
            <PieChartCard
              title={texts.paymentMethodTitle}
              data={(figures.paymentMethodStatistics ?? []).map(({ paymentMethod, percentage }) => ({
                title: getText(`filterValues.paymentMethod.${paymentMethod}`) ?? String(paymentMethod),
                value: percentage,
                color: Transaction.colorForPaymentMethod(paymentMethod),
              }))}
            />
          ),
        },
        {
          key: 'payment-type-90',
          render: () => (
            <PieChartCard
              title={texts.paymentType90}
              data={(figures.paymentTypeStatistics ?? []).map(({ paymentType, percentage }) => ({
                title: getText(`filterValues.paymentType.${paymentType}`) ?? String(paymentType),
                value: percentage,
                color: Transaction.colorForPaymentType(paymentType),
              }))}
            />
          ),
        },
      ]}
    />
  );
}
