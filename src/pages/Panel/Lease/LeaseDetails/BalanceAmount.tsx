/*
 * Shows a label over a large amount that the caller has already formatted as `text`. The number in
 * `value` is never printed; it only picks the colour and the tag.
 */
import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { label: string; value?: number | null; text: string };

/** A large amount, marked as a credit or as owing. */
export function BalanceAmount({ label, value = 0, text }: Props) {
  const { credit, owing } = strings.leaseDetails.balanceTracking;
  // The parameter's default covers only undefined, so null is turned into 0 here. -25 gives red
  // text with the owing tag, 25 the plain colour with the credit tag, and 0 no tag.
  const amount = value ?? 0;
  return (
    <View>
      <Text style={cardStyles.label}>{label}</Text>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <Text style={{ fontSize: 24, fontWeight: '700', color: amount < 0 ? Colors.red : Colors.gunPowder }}>
          {text}
        </Text>
        {amount !== 0 && (
          <View>
            <Tag text={amount > 0 ? credit : owing} tagColor={amount > 0 ? 'green' : 'red'} />
          </View>
        )}
      </View>
    </View>
  );
}
