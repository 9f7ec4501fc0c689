/**
 * URLs and keys of one deployment, compiled into the build. docs/deployment.md lists them.
 * Expo replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name must be written out in full.
 */

/** The local backend's URL; empty in a build for a real deployment. "/" means the page's own origin. */
const localBackendSetting = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? '';
const pageOrigin = typeof location === 'undefined' ? '' : location.origin;
export const localBackendUrl = localBackendSetting === '/' ? pageOrigin : localBackendSetting;
/**
 * The default for a setting: a URL on the local backend, or '' in a build without one. In releases, tools/keys.js
 * requires the settings that pages need.
 */
const onLocalBackend = (path: string) => (localBackendSetting ? localBackendUrl + path : '');

const isProd = process.env.EXPO_PUBLIC_ENV === 'production';
const url = process.env.EXPO_PUBLIC_WEB_URL || pageOrigin || localBackendUrl;
const scheme = process.env.EXPO_PUBLIC_SCHEME || 'kestrix';

export const appEnvironment = {
  apiEndpoint: process.env.EXPO_PUBLIC_API_ENDPOINT || localBackendUrl,
  url,
  scheme,
  /** The bundlers read it from app.json, and get `revision` and `buildCode` from the repository. */
  version: process.env.EXPO_PUBLIC_VERSION || '0.0.0',
  env: process.env.EXPO_PUBLIC_ENV || 'local',
  isProd,
  isE2E: process.env.EXPO_PUBLIC_E2E === '1',
  imageResizeEndpoint: process.env.EXPO_PUBLIC_IMAGE_RESIZE_ENDPOINT || onLocalBackend('/images:resize'),
  agoraAppId: process.env.EXPO_PUBLIC_AGORA_APP_ID || '',
  applePayMerchantId: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID || '',
  appleServiceId: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID || '',
  /** The web page that receives Apple's response as a form, and passes it on to "/signed-in.html" in the fragment. */
  appleRedirectUrl: process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL || '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  patreonUrl: process.env.EXPO_PUBLIC_PATREON_URL || 'https://www.patreon.com',
  patreonClientId: process.env.EXPO_PUBLIC_PATREON_CLIENT_ID || '',
  /** For the relay through which phone builds connect to wallet apps. */
  walletConnectProjectId: process.env.EXPO_PUBLIC_WALLETCONNECT_PROJECT_ID || '',
  /** `sampleEmail` and `samplePassword` prefill the page on which developers sign in with a password. */
  sampleEmail: isProd ? '' : (process.env.EXPO_PUBLIC_SAMPLE_EMAIL ?? ''),
  samplePassword: isProd ? '' : (process.env.EXPO_PUBLIC_SAMPLE_PASSWORD ?? ''),
  sampleAvatar: process.env.EXPO_PUBLIC_SAMPLE_AVATAR || onLocalBackend('/media/people/ada.webp'),
  infuraId: process.env.EXPO_PUBLIC_INFURA_ID || '',
  statsigSdkKey: process.env.EXPO_PUBLIC_STATSIG_SDK_KEY || '',
  chatGatewayWsEndpoint: process.env.EXPO_PUBLIC_CHAT_GATEWAY_WS_ENDPOINT || localBackendUrl,
  /** The cloud backend's web configuration, as JSON. */
  firebaseConfig: process.env.EXPO_PUBLIC_FIREBASE_CONFIG || '',
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN || '',
  analyticsWriteKey: process.env.EXPO_PUBLIC_ANALYTICS_WRITE_KEY || '',
  analyticsEndpoint: process.env.EXPO_PUBLIC_ANALYTICS_ENDPOINT || 'https://api.segment.io/v1/batch',
  revision: process.env.EXPO_PUBLIC_REVISION || '0'.repeat(40),
  buildCode: Number(process.env.EXPO_PUBLIC_BUILD_CODE || 0),
  /** Areas of the debug log to print, as in "routes,purchase"; "*" prints all. None by default. */
  debugAreas: (process.env.EXPO_PUBLIC_DEBUG ?? '').split(',').filter(Boolean),
};

export const config = {
  url,
  scheme,
  isProd,
  awsApiBaseUrl: process.env.EXPO_PUBLIC_CLIPS_ENDPOINT || onLocalBackend('/clips'),
  quorviaKeslinksApiEndPoint: process.env.EXPO_PUBLIC_POST_LINKS_ENDPOINT || onLocalBackend('/post-links'),
  zqAppDomainUrl: process.env.EXPO_PUBLIC_PARTNER_SHOP_DOMAIN || (localBackendSetting && 'partner.example'),
  storeFrontBaseUrl: process.env.EXPO_PUBLIC_PARTNER_STOREFRONT_ENDPOINT || onLocalBackend('/shops'),
  zqEventTrackingEndpoint: process.env.EXPO_PUBLIC_EVENT_TRACKING_ENDPOINT || onLocalBackend('/attribution'),
  /** The URL that renders a user's initials, for users without a picture. */
  initialsAvatarEndpoint: process.env.EXPO_PUBLIC_INITIALS_AVATAR_ENDPOINT || onLocalBackend('/initials'),
  /** The one value that changes at run time: the debug panel writes it. */
  sellerDashboardUrl: process.env.EXPO_PUBLIC_SELLER_DASHBOARD_URL || onLocalBackend('/seller-dashboard'),
  singleSignOnUrl: process.env.EXPO_PUBLIC_SSO_URL || '',
  /** The host of sellers' imported pictures. They are small already, so they aren't resized. */
  partnerImageHost: process.env.EXPO_PUBLIC_PARTNER_IMAGE_HOST || '',
  whatsNewUrl: process.env.EXPO_PUBLIC_WHATS_NEW_URL || '',
  sellerResourceCenterUrl: process.env.EXPO_PUBLIC_SELLER_RESOURCE_CENTER_URL || '',
  androidPackage: process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'live.kestrix.app',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL || 'https://apps.apple.com/us/app/id1500000000?ls=1',
  contactEmail: process.env.EXPO_PUBLIC_CONTACT_EMAIL || 'hello@kestrix.example',
  sellerSupportEmail: process.env.EXPO_PUBLIC_SELLER_SUPPORT_EMAIL || 'sellers@kestrix.example',
  installationMailDomain: process.env.EXPO_PUBLIC_INSTALLATION_MAIL_DOMAIN || 'installation.kestrix.example',
  IS_PROD: () => isProd,
  stripePublishableKey: () => process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY || '',
};

export const isWeb = process.env.EXPO_OS === 'web';

export const webClientInfo = {
  client: isWeb && typeof navigator !== 'undefined' ? navigator.userAgent.toLowerCase() : '',
};
