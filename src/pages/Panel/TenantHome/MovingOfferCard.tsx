import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { MovingOffer } from './TenantDashboard';

const bold = { fontSize: 18, lineHeight: 23, fontWeight: '600' } as const;

/** Offers a moving quote for one apartment. */
export function MovingOfferCard({ offer }: { offer: MovingOffer }) {
  const open = useTap(() => NavigationManager.panel.push('GetDudaVodeQuote', { unitId: offer.id }));
  const texts = strings.dudaVode;
  return (
    <View style={[cardStyles.container, { padding: 20, gap: 10 }]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Icon source="truck-outline" size={20} color={Colors.label} />
        <Text style={{ flex: 1, fontSize: 16, color: Colors.label }}>{offer.spaceAddress}</Text>
      </View>
      <Text style={[bold, { color: Colors.ceruleanBlue }]}>{texts['moving-soon']}</Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 }}>
        <Text style={bold}>{texts['book-now']}</Text>
        <Text
          style={[
            bold,
            {
              color: Colors.red_3,
              borderWidth: 1,
              borderRadius: 5,
              borderColor: Colors.red_3,
              paddingHorizontal: 8,
            },
          ]}
        >
          {texts['discount-percent']}
        </Text>
      </View>
      <Text style={{ color: Colors.label }}>{texts['answer-few-questions']}</Text>
      <PrimaryButton title={texts['get-free-quote']} onPress={open} />
    </View>
  );
}
