import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';

type Props = { icon: string; title: string; text: string; button: string; color: string; page: string };

/** Invites to a page of the menu, once it is there. */
export function OfferCard({ icon, title, text, button, color, page }: Props) {
  const open = useTap(() => NavigationManager.panel.goTo(page));
  if (!hasPage(page)) return null;
  return (
    <View style={[cardStyles.container, { padding: 20, gap: 10 }]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <Icon source={icon} size={26} color={color} />
        <Text role="heading" style={{ flex: 1, fontSize: 18, lineHeight: 23, fontWeight: '600', color }}>
          {title}
        </Text>
      </View>
      <Text style={{ color: Colors.label }}>{text}</Text>
      <PrimaryButton title={button} color={color} onPress={open} />
    </View>
  );
}
