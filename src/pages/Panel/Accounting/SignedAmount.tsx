import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { toAmount } from '#/core/formats';
import { strings } from '#/core/texts/strings';

/** An amount that stands out; red when it is below zero. */
export const SignedAmount = ({
  title,
  amount,
  none = strings.common.NA,
  ...row
}: {
  title: string;
  amount?: number | null;
  none?: string;
  isPlain?: boolean;
  isAmount?: boolean;
}) => (
  <KeyValueRow
    isAmount
    {...row}
    title={title}
    value={amount ? toAmount(amount) : none}
    isBold={!!amount}
    valueColor={amount && amount < 0 ? Colors.red : undefined}
  />
);
