import { TouchableOpacity } from 'react-native';
import { Icon } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { useTap } from '#/components/buttons/useTap';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { userSelectors } from '#/frame/user';

/** The last row of the side menu. */
export default function StartTimerButton() {
  'use no memo'; // The label follows the language.
  const { menuText } = useAppTheme().colors;
  const permissions = useSelector(userSelectors.getCurrent).profile?.permissions;
  const open = useTap(() => {
    NavigationManager.closeDrawer();
    NavigationManager.panel.push('TimeEntry');
  });
  if (!permissions?.canCreateTimeEntries || !permissions.isEnableTimeTracking) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={open}
      style={{ flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 20 }}
    >
      <Icon source="timer-outline" size={22} color={menuText} />
      <Text style={{ marginLeft: 12, fontWeight: '600', color: menuText }}>
        {strings.teamTime.timeEntryCreate.startATimer}
      </Text>
    </TouchableOpacity>
  );
}
