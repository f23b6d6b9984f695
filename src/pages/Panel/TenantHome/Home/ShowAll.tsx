import { TouchableOpacity } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';

type Props = { title: string; page: string };

/** Leads from the home to a page of the menu. */
export function ShowAll({ title, page }: Props) {
  const open = useTap(() => NavigationManager.panel.goTo(page));
  if (!hasPage(page)) return null;
  return (
    <TouchableOpacity accessibilityRole="link" onPress={open} style={{ alignSelf: 'center', padding: 12 }}>
      <Text style={{ color: Colors.governorBay, textDecorationLine: 'underline' }}>{title}</Text>
    </TouchableOpacity>
  );
}
