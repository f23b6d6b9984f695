import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dateTimeToMoment } from '#/core/formats';
import { NavigationManager } from '#/frame/NavigationManager';
import { RunningTime } from '../RunningTime';

/** The user's running timer, below every page. */
export default function TimerBanner() {
  const timer = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  const { bottom } = useSafeAreaInsets();
  const open = useTap(() => NavigationManager.panel.push('TimeEntry'));
  if (!timer) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={open}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        minHeight: 64 + bottom,
        // Clear of the phone's own navigation.
        paddingBottom: bottom,
        paddingHorizontal: 15,
        borderTopWidth: 1,
        borderColor: Colors.warmererGrey,
        backgroundColor: 'white',
      }}
    >
      <Icon source="timer-outline" size={28} color={Colors.governorBay} />
      <View style={{ flex: 1, marginHorizontal: 12 }}>
        <Text numberOfLines={1} style={{ fontWeight: '600' }}>
          {timer.projectName}
        </Text>
        <Text numberOfLines={1}>{timer.taskName}</Text>
      </View>
      <RunningTime start={dateTimeToMoment(timer.timeEntryStartTime)} style={{ fontSize: 20 }} />
      <Icon source="chevron-up" size={30} color={Colors.grey} />
    </TouchableOpacity>
  );
}
