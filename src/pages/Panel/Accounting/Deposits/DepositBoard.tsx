import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BoardCard } from '#/components/cards/BoardCard';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { ListModel } from '#/network/ListModel';
import { AmountLine } from '../AmountLine';
import { useFigures } from '../useFigures';

interface DepositFigures {
  totalDepositHoldingToday?: number;
  // The server's own spelling.
  totalDepositOutsandingToday?: number;
}

/** Rises with every deposit charge and payment. */
export const useLastDeposit = () => {
  const { lastAddedDepositCharge, lastAddedDepositPayment } = useSelector(
    ({ panel }: RootState) => panel.transaction,
  );
  return `${lastAddedDepositCharge} ${lastAddedDepositPayment}`;
};

/** What is held and still owed as deposits, by the summary of one of the two lists. */
export function DepositBoard({ of }: { of: ListModel }) {
  const figures = useFigures<DepositFigures>(of, useLastDeposit());
  if (!figures) return null;
  const { totalSecurityDeposit, holding, owning } = strings.securityDeposit.balance.overview;
  return (
    <View style={{ marginBottom: 5 }}>
      <BoardCard title={totalSecurityDeposit}>
        <AmountLine label={holding} amount={figures.totalDepositHoldingToday} />
        <AmountLine label={owning} amount={figures.totalDepositOutsandingToday} color={Colors.red_2} />
      </BoardCard>
    </View>
  );
}
