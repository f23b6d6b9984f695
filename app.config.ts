import { mapValues } from 'es-toolkit';
import type { ExpoConfig } from 'expo/config';

const settings = process.env;

const environment = settings.EXPO_PUBLIC_BUILD_ENVIRONMENT || 'production';
if (!['staging', 'production'].includes(environment))
  throw new Error(`EXPO_PUBLIC_BUILD_ENVIRONMENT is "${environment}", not "staging" or "production".`);

const appId = settings.EXPO_PUBLIC_APP_ID || 'com.tovarin.qarvmobile';
const webUrl =
  environment === 'staging' ? settings.EXPO_PUBLIC_STAGING_WEB_URL : settings.EXPO_PUBLIC_WEB_URL;
const webHost = webUrl && new URL(webUrl).host;
const googleId = settings.EXPO_PUBLIC_GOOGLE_LOGIN_IOS_CLIENT_ID?.replace('.apps.googleusercontent.com', '');

const blue = '#2E31A4';

/** The pages of the web application that open in the app. */
const linkedPages = ['/communications/issues/', '/t/tickets/chat/', '/t/insurance/thankyou'];

/** Why the app asks for what iPhones guard. The store wants to know too where only a library could ask. */
const reasons = {
  NSCameraUsageDescription: {
    en: 'Take photos for tickets and documents.',
    fr: 'Prendre des photos pour les billets et les documents.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'Choose pictures for tickets and documents.',
    fr: 'Choisir des images pour les billets et les documents.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'Save pictures of tickets and documents.',
    fr: 'Enregistrer des images des billets et des documents.',
  },
  NSLocationWhenInUseUsageDescription: {
    en: 'Show your team where you are when you work on a ticket or a timer.',
    fr: 'Montrer à votre équipe où vous êtes quand vous travaillez sur un billet ou un chronomètre.',
  },
  NSMicrophoneUsageDescription: {
    en: 'Record voice messages in the support chat.',
    fr: 'Enregistrer des messages vocaux dans le chat avec notre soutien.',
  },
};

const plugins: ExpoConfig['plugins'] = [
  './plugins/newestLink',
  './plugins/plainNames',
  './plugins/readableClock',
  './plugins/steadyPages',
  './plugins/writesLeaveOnce',
  'expo-sqlite',
  [
    'expo-splash-screen',
    {
      image: './assets/images/screen.png',
      imageWidth: 250,
      backgroundColor: blue,
      // Android cuts its start picture to a circle.
      android: { imageWidth: 175 },
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  [
    'expo-notifications',
    // Android draws the icon's shape in this colour. The channel is the one of src/platform/push.ts.
    { icon: './assets/images/notification.png', color: blue, defaultChannel: 'default' },
  ],
  'expo-apple-authentication',
  // On a phone in Arabic or Hebrew, too, the pages read from left to right.
  ['expo-localization', { supportedLocales: ['en', 'fr'], supportsRTL: false }],
  [
    'expo-location',
    {
      locationAlwaysAndWhenInUsePermission: false,
      locationAlwaysPermission: false,
      locationFullAccuracyPermission: false,
      motionUsagePermission: false,
    },
  ],
  ['@intercom/intercom-react-native', { useManualInit: true }],
];
if (googleId)
  plugins.push([
    '@react-native-google-signin/google-signin',
    { iosUrlScheme: `com.googleusercontent.apps.${googleId}` },
  ]);
const androidGoogleMapsApiKey = settings.EXPO_PUBLIC_GOOGLE_MAPS_ANDROID_KEY;
const iosGoogleMapsApiKey = settings.EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY;
if (androidGoogleMapsApiKey || iosGoogleMapsApiKey)
  plugins.push(['react-native-maps', { androidGoogleMapsApiKey, iosGoogleMapsApiKey }]);
const { SENTRY_ORG: organization, SENTRY_PROJECT: project } = settings;
if (organization && project) plugins.push(['@sentry/react-native/expo', { organization, project }]);

/** Both stores refuse a build whose number they have seen. */
const buildNumber = settings.BUILD_NUMBER || '1';
if (!/^[1-9]\d*$/.test(buildNumber)) throw new Error(`BUILD_NUMBER is "${buildNumber}", not a number.`);

const config: ExpoConfig = {
  name: 'Tovarin',
  slug: 'velto',
  scheme: 'tovarin',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/images/icon.png',
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    // The app encrypts nothing but its connections.
    config: { usesNonExemptEncryption: false },
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: webHost ? [`applinks:${webHost}`] : [],
    infoPlist: mapValues(reasons, ({ en }) => en),
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    adaptiveIcon: { foregroundImage: './assets/images/icon-front.png', backgroundColor: blue },
    blockedPermissions: ['READ_PHONE_STATE', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW'].map(
      (name) => `android.permission.${name}`,
    ),
    // The push service's file, which belongs to the company's own account.
    googleServicesFile: settings.GOOGLE_SERVICES_FILE || undefined,
    intentFilters: webHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: linkedPages.map((pathPrefix) => ({ scheme: 'https', host: webHost, pathPrefix })),
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/icon.png' },
  plugins,
  locales: { fr: { ios: mapValues(reasons, ({ fr }) => fr) } },
  experiments: { reactCompiler: true },
};

export default config;
