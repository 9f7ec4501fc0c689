const localBackend = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? '';
const localAddress = localBackend === '/' ? (globalThis.location?.origin ?? '') : localBackend;
/** The product's web site. The local backend keeps its pages under "/legal". */
const site = process.env.EXPO_PUBLIC_SITE_URL || `${localAddress}/legal`;

export const kTermsOfServiceUrl = `${site}/terms-of-service/`;
export const kPrivacyPolicyUrl = `${site}/privacy-policy/`;
export const kCreatorTermsOfServiceUrl = `${site}/creator-terms-of-service/`;
export const kFAQsUrl = `${site}/faq/`;
export const kCareersUrl = `${site}/`;
export const kCommunityGuidelinesUrl = `${site}/community-guidelines/`;
export const kStorefrontHowToUrl = `${site}/storefront-how-to/`;
export const kTaxCodeSearchPageUrl =
  process.env.EXPO_PUBLIC_TAX_CODE_SEARCH_URL || 'https://taxcode.avatax.avalara.com/';
/** A Shopify shop's domain is its name and this suffix. */
export const kShopifyDomainSuffix = process.env.EXPO_PUBLIC_SHOPIFY_DOMAIN_SUFFIX || '.myshopify.com';

export const kUserCategoryCountMin = 3;
export const kUserCategoryCountMax = 10;
export const kSellerCategoryCountMin = 1;
export const kSellerCategoryCountMax = 3;
export const kSellerPasscodeLengthMax = 6;
export const kMinStoresToFollow = 5;
/** Sellers with the feature `unlimitedStoreFavorites` have no limit. */
export const kDefaultMaxStoreFavoriteListingLimit = 25;

/** Replaces a user's e-mail address if it is missing or must stay private. */
export const kPrivateEmailPlaceholder =
  process.env.EXPO_PUBLIC_PRIVATE_EMAIL_PLACEHOLDER || 'private@kestrix.example';
