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

/** The pages of the web application that open in the app. */
const linkedPages = ['/communications/issues/', '/t/tickets/chat/', '/t/insurance/thankyou'];

const plugins: ExpoConfig['plugins'] = [
  'expo-sqlite',
  [
    'expo-splash-screen',
    {
      image: './assets/images/screen.png',
      imageWidth: 250,
      backgroundColor: '#2E31A4',
      // Android cuts its start picture to a circle.
      android: { imageWidth: 175 },
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  'expo-notifications',
  'expo-apple-authentication',
  ['expo-localization', { supportedLocales: ['en', 'fr'] }],
  [
    'expo-image-picker',
    {
      cameraPermission: 'Take photos for tickets and documents.',
      photosPermission: 'Choose pictures for tickets and documents.',
      microphonePermission: false,
    },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: 'Show your team where you are when you work on a ticket or a timer.',
      locationAlwaysAndWhenInUsePermission: false,
      locationAlwaysPermission: false,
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
const mapsKey = settings.EXPO_PUBLIC_GOOGLE_MAPS_KEY;
if (mapsKey)
  plugins.push(['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }]);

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
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: webHost ? [`applinks:${webHost}`] : [],
  },
  android: {
    package: appId,
    blockedPermissions: ['android.permission.READ_PHONE_STATE'],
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
  locales: {
    fr: {
      ios: {
        NSCameraUsageDescription: 'Prendre des photos pour les billets et les documents.',
        NSPhotoLibraryUsageDescription: 'Choisir des images pour les billets et les documents.',
        NSLocationWhenInUseUsageDescription:
          'Montrer à votre équipe où vous êtes quand vous travaillez sur un billet ou un chronomètre.',
      },
    },
  },
  experiments: { reactCompiler: true },
};

export default config;
