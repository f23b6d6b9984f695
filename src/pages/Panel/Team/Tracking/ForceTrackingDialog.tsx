import { useEffect, useState } from 'react';
import { AppState, Platform } from 'react-native';
import { Icon, Portal } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { openAppSettings } from '#/platform/links';
import { hasPositionPermission, requestPositionPermission } from '#/platform/position';

/** Holds the employee until the app may read the position. */
export default function ForceTrackingDialog() {
  const [isMissing, setIsMissing] = useState(false);
  const check = () =>
    hasPositionPermission().then(
      (isGranted) => setIsMissing(!isGranted),
      () => {},
    );

  useEffect(() => {
    check();
    // The user may come back from the phone's settings.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => subscription.remove();
  }, []);

  // An iPhone's settings have no row for the position before the system itself has asked. Browsers have none at all.
  const allow = async () => {
    const isGranted = await requestPositionPermission().catch(() => false);
    if (isGranted || Platform.OS === 'web') check();
    else openAppSettings();
  };
  return (
    <Portal>
      <Dialog visible={isMissing} dismissable={false}>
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
