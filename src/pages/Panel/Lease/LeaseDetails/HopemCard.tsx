/*
 * Shows the balance and the last sync time that a lease carries from Hopem, with a tip below them.
 * The balance goes to `BalanceAmount` in two forms: as a number that picks colour and tag, and as
 * formatted text.
 */
import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueDoubleRow } from '#/components/cards/KeyValueDoubleRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { toAmount, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { LeaseJson } from '../Lease';
import { BalanceAmount } from './BalanceAmount';

/** What an outside accounting system tells of its leases. */
export function HopemCard({ lease: { isHopem, hopemBalance, lastHopemSyncTime } }: { lease: LeaseJson }) {
  // The parent renders this card without a check of its own, so a lease that isn't from Hopem has
  // to be turned away here.
  if (!isHopem) return null;
  const labels = strings.leases.row;
  return (
    <GenericCard title={labels.importedFromHopem}>
      <View style={{ gap: 10 }}>
        <BalanceAmount label={labels.leaseBalance} value={hopemBalance} text={toAmount(hopemBalance)} />
        <KeyValueDoubleRow
          title={labels.lastUpdateFromHopem}
          value={toDateDisplayFormat(lastHopemSyncTime, constants.date.fullFormat)}
        />
        <Text style={{ color: Colors.label }}>{labels.hopemTips}</Text>
      </View>
    </GenericCard>
  );
}
