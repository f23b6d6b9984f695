import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { showAlert } from './dialogs';
import { openAppSettings } from './links';
import { leaveTrace } from './lostPhoto';
import { toPickedFile } from './photoLibrary';

/** Takes a photo. Null when the user cancelled, or refused the camera: then an alert leads to the settings. */
export async function takePhoto(): Promise<PickedFile | null> {
  if (!(await requestCameraPermissionsAsync()).granted) {
    ShowImagePermissionsAlert(true);
    return null;
  }
  const { assets } = await leaveTrace(() => launchCameraAsync({ mediaTypes: ['images'] }));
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
