import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { takePhoto } from './camera';
import { showAlert } from './dialogs';

jest.mock('expo-image-picker');
jest.mock('./dialogs');

test('whoever refuses Android 7 to 9 the storage is led to the settings', async () => {
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted: true } as never);
  jest.mocked(launchCameraAsync).mockRejectedValue({ code: 'ERR_USER_REJECTED_PERMISSIONS' });
  expect(await takePhoto()).toBeNull();
  const buttons = [expect.objectContaining({ text: 'Settings' }), expect.anything()];
  expect(showAlert).toHaveBeenCalledWith('', expect.stringMatching('photos'), buttons);
});
