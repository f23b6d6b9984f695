import { Platform } from 'react-native';

/** What the ticket's selection fields share. None chooses by itself: that would change the ticket. */
export const selectLook = {
  autoSelect: false,
  /** As a sheet, the way Android does it. */
  useModal: Platform.OS === 'android',
  height: 45,
  marginTop: 2,
  marginVertical: 12,
};
