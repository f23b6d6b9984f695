import { ScrollView, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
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
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ gap: 10, paddingHorizontal: 10, paddingTop: 10 }}
  >
    {cards.map((lines, index) => (
      <View key={index} style={{ width: 290, padding: 15, borderRadius: 5, backgroundColor: 'white' }}>
        <Text style={{ fontSize: 18, fontWeight: '600', color: Colors.governorBay }}>
          {texts.policyTitle}
        </Text>
        {lines
          .filter(([count]) => counts[count] !== undefined)
          .map(([count, label, color], line) => (
            <View key={count}>
              {line > 0 && <Separator styles={{ marginVertical: 0 }} />}
              <TouchableRipple disabled={!onPress} role="button" onPress={() => onPress?.(count)}>
                <View
                  style={{
                    flexDirection: 'row',
                    alignItems: 'center',
                    justifyContent: 'space-between',
                    minHeight: 44,
                    gap: 10,
                  }}
                >
                  <Text style={{ flex: 1, fontSize: 15, lineHeight: 19, color }}>{texts[label]}</Text>
                  <Text style={{ fontWeight: '600', color: Colors.ceruleanBlue }}>{counts[count]}</Text>
                </View>
              </TouchableRipple>
            </View>
          ))}
      </View>
    ))}
  </ScrollView>
);
