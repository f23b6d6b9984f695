import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** What `npx expo prebuild` writes holds what only a phone would miss. Needs neither Android Studio nor Xcode. */
const folder = mkdtempSync(join(tmpdir(), 'phones-'));
afterAll(() => rmSync(folder, { recursive: true }));

const android = 'android/app/src/main';

beforeAll(() => {
  for (const file of ['app.config.ts', 'package.json']) copyFileSync(file, join(folder, file));
  for (const name of ['assets', 'node_modules', 'plugins']) symlinkSync(resolve(name), join(folder, name));
  const settings = Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    stdio: 'pipe',
    env: {
      ...(Object.fromEntries(settings) as NodeJS.ProcessEnv),
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_WEB_URL: 'https://app.company.test/',
      EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY: 'key-of-iphones',
      BUILD_NUMBER: '7',
      SENTRY_ORG: 'company',
      SENTRY_PROJECT: 'app',
    },
  });
});

test.each([
  [
    'an app that Xcode 27 has built starts',
    'ios/Tovarin/AppDelegate.swift',
    /ExpoReactNativeFactoryProvider/,
  ],
  ['it has scenes', 'ios/Tovarin/Info.plist', /SceneDelegate/],
  ['its clock is white on dark headers', 'ios/Tovarin/AppDelegate.swift', /childForStatusBarStyle/],
  ['iPhones have maps', 'ios/Tovarin/AppDelegate.swift', /provideAPIKey\("key-of-iphones"\)/],
  ['each build has its number', 'ios/Tovarin/Info.plist', /CFBundleVersion<\/key>\s*<string>7</],
  ['on Android, too', 'android/app/build.gradle', /versionCode 7\b/],
  ['links open the app', 'ios/Tovarin/Tovarin.entitlements', /applinks:app\.company\.test/],
  [
    'on Android, too',
    `${android}/AndroidManifest.xml`,
    /host="app\.company\.test" android:pathPrefix="\/t\//,
  ],
  ['the newest link counts', `${android}/java/com/tovarin/qarvmobile/MainActivity.kt`, /setIntent\(intent\)/],
  [
    'Android sends no payment again by itself',
    `${android}/java/com/tovarin/qarvmobile/MainApplication.kt`,
    /isOneShot\(\) = true.*setOkHttpClientFactory.*loadReactNative\(this\)/s,
  ],
  ['notifications have an icon', `${android}/AndroidManifest.xml`, /default_notification_icon/],
  ['larger letters close no page', `${android}/AndroidManifest.xml`, /configChanges="[^"]*\bfontScale\b/],
  ['an iPhone may keep a picture', 'ios/Tovarin/Info.plist', /NSPhotoLibraryAddUsageDescription/],
  [
    'its questions are in French too',
    'ios/Tovarin/Supporting/fr.lproj/InfoPlist.strings',
    /NSPhotoLibraryAddUsageDescription" = "Enregistrer/,
  ],
  ['nothing in it reads how one moves', 'ios/Podfile.properties.json', /motionActivityEnabled": "false"/],
  ['crash reports find their lines', 'ios/sentry.properties', /org=company\s+defaults\.project=app/],
  ['on Android, too', 'android/app/build.gradle', /sentry\.gradle/],
  ['and name its code', 'android/app/proguard-rules.pro', /^-dontobfuscate$/m],
])('%s: %s', (_, file, line) => {
  expect(readFileSync(join(folder, file), 'utf8')).toMatch(line);
});
