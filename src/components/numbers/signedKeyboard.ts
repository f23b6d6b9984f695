import { Platform } from 'react-native';

/** The keyboard for numbers that may be negative: on Android the other one has letters. */
export const signedKeyboard = Platform.OS === 'android' ? 'numeric' : 'numbers-and-punctuation';
