import { useEffect, useState } from 'react';
import { AppState, Platform } from 'react-native';
import { Dialog, Icon, Portal } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { userSelectors } from '#/frame/user';
import { openAppSettings } from '#/platform/links';
import { hasPositionPermission, requestPositionPermission } from '#/platform/position';

/** Holds an employee whom the company must be able to find, until the app may read the position. */
export function ForceTrackingDialog() {
  const isForced = !!useSelector(userSelectors.getCurrent).profile?.geolocationUserSetting?.forceTracking;
  const [isMissing, setIsMissing] = useState(false);
  const check = () =>
    hasPositionPermission().then(
      (isGranted) => setIsMissing(!isGranted),
      () => {},
    );

  useEffect(() => {
    if (!isForced) return;
    check();
    // The user may come back from the phone's settings.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => subscription.remove();
  }, [isForced]);

  // Browsers have no settings of the app to open: they ask.
  const allow = () =>
    Platform.OS === 'web' ? requestPositionPermission().then(check, () => {}) : openAppSettings();
  return (
    <Portal>
      <Dialog visible={isForced && isMissing} dismissable={false}>
        <Dialog.Content style={{ alignItems: 'center', gap: 15 }}>
          <Icon source="map-marker" size={80} color={Colors.governorBay} />
          <Text style={{ textAlign: 'center' }}>{strings.common.locationTrackingInformation}</Text>
          <Text style={{ textAlign: 'center', fontSize: 14, color: Colors.MONO_2 }}>
            {strings.common['locationTrackingInformation-2']}
          </Text>
          <PrimaryButton title={strings.common.gotoSettings} onPress={allow} />
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}
