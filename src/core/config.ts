const origin = globalThis.location?.origin ?? '';

/** "staging" or "production". */
export const buildEnvironment =
  process.env.EXPO_PUBLIC_BUILD_ENVIRONMENT === 'staging' ? 'staging' : 'production';

// The bundler writes each value in place of its full name, so no name may be put together.
const environments = {
  staging: {
    REACT_APP_SERVER_URL: process.env.EXPO_PUBLIC_STAGING_SERVER_URL,
    REACT_APP_WEB_URL: process.env.EXPO_PUBLIC_STAGING_WEB_URL,
    TourWidgetUrl: process.env.EXPO_PUBLIC_STAGING_TOUR_WIDGET_URL,
  },
  production: {
    REACT_APP_SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL,
    REACT_APP_WEB_URL: process.env.EXPO_PUBLIC_WEB_URL,
    TourWidgetUrl: process.env.EXPO_PUBLIC_TOUR_WIDGET_URL,
  },
};
const addresses = environments[buildEnvironment];

/** Paths follow it: of "https://example.ca" alone they would make "https://example.cat/leases", a stranger's. */
const withSlash = (address: string) => address.replace(/[^/]$/, '$&/');

const list = (text = '') => text.split(',').flatMap((item) => item.trim() || []);

/** What differs from build to build; `.env.example` explains each setting. An empty one is off. */
export const config = {
  REACT_APP_SERVER_URL: addresses.REACT_APP_SERVER_URL || `${origin}/api`,
  REACT_APP_WEB_URL: withSlash(addresses.REACT_APP_WEB_URL || `${origin}/`),
  // A browser build without settings runs against the sample server, which plays the other companies too.
  TourWidgetUrl: addresses.TourWidgetUrl || (origin && `${origin}/api/Elsewhere/Tours`),
  CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID || 'mobileclient',
  CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET || '',
  GOOGLE_LOGIN_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_LOGIN_WEB_CLIENT_ID || '',
  GOOGLE_LOGIN_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_LOGIN_IOS_CLIENT_ID || '',
  GOOGLE_LOGIN_ANDROID_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_LOGIN_ANDROID_CLIENT_ID || '',
  GOOGLE_CLIENT_SECRET: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_SECRET || '',
  GOOGLE_PLACE_KEY: process.env.EXPO_PUBLIC_GOOGLE_PLACE_KEY || '',
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  FACEBOOK_CLIENT_SECRET: process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_SECRET || '',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APP_ID || 'com.tovarin.qarvmobile',
  SENTRY_URL: process.env.EXPO_PUBLIC_SENTRY_URL || '',
  RecaptchaApplicationSiteKey: process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY || '',

  /** Links to payments, passwords and insurance open here, in a staging build too. */
  productionWebUrl: withSlash(process.env.EXPO_PUBLIC_WEB_URL || `${origin}/`),
  /** Printed on the receipts of tenants. */
  websiteUrl: process.env.EXPO_PUBLIC_WEBSITE_URL || '',
  /** The production server confirms a password login with an e-mailed code; any other asks for none. */
  isProductionServer: buildEnvironment === 'production' && !!process.env.EXPO_PUBLIC_SERVER_URL,
  /** Without an address the app runs against the sample server, in a browser with stand-ins for other services. */
  isSample: !addresses.REACT_APP_SERVER_URL,
  /** Besides the server itself, the only hosts that ever get the access token. */
  trustedHosts: list(process.env.EXPO_PUBLIC_TRUSTED_HOSTS),
  listingPlatformUrl: withSlash(
    process.env.EXPO_PUBLIC_LISTING_PLATFORM_URL || (origin && `${origin}/api/Elsewhere/Listing/`),
  ),
  movingQuoteUrl: process.env.EXPO_PUBLIC_MOVING_QUOTE_URL || (origin && `${origin}/api/Elsewhere/Moving`),
  movingWebhookUrl: process.env.EXPO_PUBLIC_MOVING_WEBHOOK_URL || '',
  movingWebhookKey: process.env.EXPO_PUBLIC_MOVING_WEBHOOK_KEY || '604172/kqw3nje',
  movingCheckMultiplier: Number(process.env.EXPO_PUBLIC_MOVING_CHECK_MULTIPLIER) || 0,
  iosStoreId: process.env.EXPO_PUBLIC_IOS_STORE_ID || '',
  staffDomains: list(process.env.EXPO_PUBLIC_STAFF_DOMAINS),
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || '',
  supportDomains: list(process.env.EXPO_PUBLIC_SUPPORT_DOMAINS),
  mapsIosKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY || '',
  mapsAndroidKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_ANDROID_KEY || '',
  intercomAppId: process.env.EXPO_PUBLIC_INTERCOM_APP_ID || '',
  intercomIosKey: process.env.EXPO_PUBLIC_INTERCOM_IOS_KEY || '',
  intercomAndroidKey: process.env.EXPO_PUBLIC_INTERCOM_ANDROID_KEY || '',
};
