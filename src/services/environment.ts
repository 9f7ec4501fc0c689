/**
 * Addresses and keys of one deployment, written into the build. docs/deployment.md lists them.
 * Expo replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name stands here in full.
 */

/** Where the local backend answers; empty in a build with keys. "/" means: where the page came from. */
const localBackendSetting = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? '';
const pageOrigin = typeof location === 'undefined' ? '' : location.origin;
export const localBackendUrl = localBackendSetting === '/' ? pageOrigin : localBackendSetting;
/** Stands in for a service only while there is a local backend. tools/keys.js demands those that pages need. */
const onLocalBackend = (path: string) => (localBackendSetting ? localBackendUrl + path : '');

const isProd = process.env.EXPO_PUBLIC_ENV === 'production';
const url = process.env.EXPO_PUBLIC_WEB_URL || pageOrigin || localBackendUrl;
const scheme = process.env.EXPO_PUBLIC_SCHEME || 'kestrix';

export const appEnvironment = {
  apiEndpoint: process.env.EXPO_PUBLIC_API_ENDPOINT || localBackendUrl,
  url,
  scheme,
  /** The bundlers take it from app.json, and the revision and the build code from the repository. */
  version: process.env.EXPO_PUBLIC_VERSION || '0.0.0',
  env: process.env.EXPO_PUBLIC_ENV || 'local',
  isProd,
  isE2E: process.env.EXPO_PUBLIC_E2E === '1',
  imageResizeEndpoint: process.env.EXPO_PUBLIC_IMAGE_RESIZE_ENDPOINT || onLocalBackend('/images:resize'),
  agoraAppId: process.env.EXPO_PUBLIC_AGORA_APP_ID || '',
  applePayMerchantId: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID || '',
  appleServiceId: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID || '',
  /** Apple answers with a form: this page of the web site hands it on to "/signed-in.html" as a fragment. */
  appleRedirectUrl: process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL || '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  patreonUrl: process.env.EXPO_PUBLIC_PATREON_URL || 'https://www.patreon.com',
  patreonClientId: process.env.EXPO_PUBLIC_PATREON_CLIENT_ID || '',
  /** Lets phone builds use the relay through which they talk to wallet apps. */
  walletConnectProjectId: process.env.EXPO_PUBLIC_WALLETCONNECT_PROJECT_ID || '',
  /** Fill in the developers' password page. */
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
  /** Areas of the debug log to print, as in "routes,purchase"; "*" prints all. Release builds have none. */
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
  /** Draws initials for people without a picture. */
  initialsAvatarEndpoint: process.env.EXPO_PUBLIC_INITIALS_AVATAR_ENDPOINT || onLocalBackend('/initials'),
  /** The one value that changes at run time: the debug panel writes it. */
  sellerDashboardUrl: process.env.EXPO_PUBLIC_SELLER_DASHBOARD_URL || onLocalBackend('/seller-dashboard'),
  singleSignOnUrl: process.env.EXPO_PUBLIC_SSO_URL || '',
  /** Sellers' imported pictures come from here, small already. */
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
