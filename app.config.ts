import type { ExpoConfig } from 'expo/config';
import type { ConfigPlugin } from 'expo/config-plugins';
import { withMainActivity, withMainApplication } from 'expo/config-plugins';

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

/** Changes Kotlin that `prebuild` has written, unless `mark` shows that it has been changed before. */
function rewrite(file: { contents: string }, mark: string, changes: Record<string, string>) {
  if (file.contents.includes(mark)) return;
  for (const [text, by] of Object.entries(changes)) {
    if (!file.contents.includes(text)) throw new Error(`The Kotlin of prebuild has no "${text}" any more.`);
    file.contents = file.contents.replace(text, by);
  }
}

/**
 * Android starts an app that it had put away with its old link again, and hands over the tapped one before anybody
 * listens: the old one goes, and the newest is what the app finds.
 */
const withNewestLink: ConfigPlugin = (config) =>
  withMainActivity(config, (file) => {
    rewrite(file.modResults, 'onNewIntent', {
      'import android.os.Build\n': 'import android.content.Intent\nimport android.os.Build\n',
      '    super.onCreate(null)\n  }\n': `    val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent = Intent(Intent.ACTION_MAIN)
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    });
    return file;
  });

/**
 * When a connection breaks, Android's HTTP client sends a request again by itself, and a payment would count twice. It
 * doesn't when the body can be written only once: then the app hears of the failure, and its user is asked to look.
 */
const withoutRepeatedWrites: ConfigPlugin = (config) =>
  withMainApplication(config, (file) => {
    rewrite(file.modResults, 'isOneShot', {
      'import expo.modules.ApplicationLifecycleDispatcher\n': `import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink

import expo.modules.ApplicationLifecycleDispatcher
`,
      'class MainApplication ': `private class WrittenOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

class MainApplication `,
      '    loadReactNative(this)\n': `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .addInterceptor { chain ->
          val request = chain.request()
          val body = request.body?.let { WrittenOnce(it) }
          chain.proceed(request.newBuilder().method(request.method, body).build())
        }
        .build()
    }
    loadReactNative(this)
`,
    });
    return file;
  });

const plugins: ExpoConfig['plugins'] = [
  // Without scenes an app that Xcode 27 has built closes at its start. Expo 58 has them by itself.
  ['expo-build-properties', { ios: { enableSceneSupport: true } }],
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
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    adaptiveIcon: { foregroundImage: './assets/images/icon-front.png', backgroundColor: blue },
    blockedPermissions: ['android.permission.READ_PHONE_STATE', 'android.permission.SYSTEM_ALERT_WINDOW'],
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

export default withoutRepeatedWrites(withNewestLink(config));
