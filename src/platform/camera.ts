import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { showAlert } from './dialogs';
import { openAppSettings } from './links';
import { leaveTrace } from './lostPhoto';
import { toPickedFile } from './photoLibrary';

/** Takes a photo. Null when the user cancelled, or refused what it takes: then an alert leads to the settings. */
export async function takePhoto(): Promise<PickedFile | null> {
  if (!(await requestCameraPermissionsAsync()).granted) {
    ShowImagePermissionsAlert(true);
    return null;
  }
  const { assets } = await leaveTrace(() => launchCameraAsync({ mediaTypes: ['images'] })).catch((error) => {
    // Android 7 to 9 ask for the storage, too.
    if (error.code !== 'ERR_USER_REJECTED_PERMISSIONS') throw error;
    ShowImagePermissionsAlert();
    return { assets: null };
  });
  return assets ? toPickedFile(assets[0]) : null;
}

/** Says why no picture can be taken (or, without `isCamera`, picked), and offers the app's settings. */
export function ShowImagePermissionsAlert(isCamera = false): void {
  const { CameraPermissionRequest, PhotoPermissionRequest, Settings, cancel } = strings.common;
  showAlert('', isCamera ? CameraPermissionRequest : PhotoPermissionRequest, [
    { text: Settings, onPress: openAppSettings },
    { text: cancel, style: 'cancel' },
  ]);
}
