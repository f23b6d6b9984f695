import { Keyboard } from 'react-native';

// A browser's "on-drag" is every scroll, also one by a field that grows: what is typed next would be lost.
export const dragClosesKeyboard = { onTouchMove: Keyboard.dismiss };
