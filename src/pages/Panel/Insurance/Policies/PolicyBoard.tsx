import { ScrollView, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { BoardCard } from '#/components/cards/BoardCard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { strings } from '#/core/texts/strings';
import type { PolicyCounts } from './policyFilters';

type Texts = typeof strings.leaseInsuranceList;
type Line = [count: keyof PolicyCounts, label: keyof Texts, color: string];

const cards: Line[][] = [
  [
    ['activeRentalPoliciesCount', 'activeRenterPolicies', Colors.MONO_2],
    ['activeOwnerPoliciesCount', 'activeOwnerPolicies', Colors.MONO_2],
    ['pendingReviewManualPoliciesCount', 'pendingReviewManualPoliciesCount', Colors.MONO_2],
  ],
  [
    ['recentlyCancelledPoliciesCount', 'cancelledPolicy', Colors.red_2],
    ['recentlyExpiredPoliciesCount', 'expiredPolicy', Colors.yellow_0],
    ['endingSoonPoliciesCount', 'policyEnding', Colors.MONO_2],
  ],
];

type Props = {
  /** What is not counted has no line. */
  counts: PolicyCounts;
  texts: Texts;
  /** Without it the numbers only tell. */
  onPress?: (count: keyof PolicyCounts) => void;
};

/** How many policies there are of each kind. */
export const PolicyBoard = ({ counts, texts, onPress }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingRight: 10 }}>
    {cards.map((lines, index) => (
      <BoardCard key={index} title={texts.policyTitle} style={{ marginRight: 0 }}>
        <View style={{ flexDirection: 'row', gap: 12 }}>
          {lines
            .filter(([count]) => counts[count] !== undefined)
            .map(([count, label, color]) => (
              <TouchableRipple
                key={count}
                disabled={!onPress}
                role="button"
                onPress={() => onPress?.(count)}
                style={{ maxWidth: 140, minHeight: 44 }}
              >
                <View>
                  <Text style={{ fontSize: 13, lineHeight: 16, color }}>{texts[label]}</Text>
                  <Text style={{ lineHeight: 22, fontWeight: '600', color: Colors.ceruleanBlue }}>
                    {counts[count]}
                  </Text>
                </View>
              </TouchableRipple>
            ))}
        </View>
      </BoardCard>
    ))}
  </ScrollView>
);
