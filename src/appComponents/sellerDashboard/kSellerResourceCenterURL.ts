import { kCareersUrl } from '@/domain/constants';
import { config } from '@/services/environment';

/** The start page of the sellers' help site. */
export const kSellerResourceCenterURL =
  config.sellerResourceCenterUrl || `${kCareersUrl}seller-resource-center/`;
