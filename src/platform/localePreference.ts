import { getLocales } from 'expo-localization';

/** The first of the user's preferred languages, such as "fr". */
export const getPhoneLanguage = (): string | null => getLocales()[0].languageCode;
