import type { SellerOnboardingStepType } from '@/domain/enums/sellerTools';
import type { SellerOnboardingSection } from '@/domain/publicConfig/PublicConfig';

/** Each step's section in the public config, and its page. Steps with the same `sort_order` keep this order. */
export const kStepsInfo = {
  KvrPay: { type: 'KvrPay', section: 'kvr_pay', url: '_kvrPaySetupNotice' },
  StoreInfo: { type: 'StoreInfo', section: 'store_info', url: '_storeInfo' },
  StoreReel: { type: 'StoreReel', section: 'store_reel', url: '_storeReel' },
  BusinessLocation: {
    type: 'BusinessLocation',
    section: 'business_location',
    url: '_seller_businessLocation',
  },
  ShippingOptions: { type: 'ShippingOptions', section: 'shipping_options', url: '_shippingOptions' },
  Inventory: { type: 'Inventory', section: 'inventory_listings', url: '_creatorInventoryNotice' },
  Storefront: { type: 'Storefront', section: 'store_favorites', url: '_storefrontListings' },
  Rovanta: { type: 'Rovanta', section: 'rovanta', url: 'setupRovanta' },
} as const satisfies {
  [Type in SellerOnboardingStepType]: { type: Type; section: SellerOnboardingSection; url: string };
};

/** One row of a new seller's checklist. */
export interface SellerOnboardingStep {
  type: SellerOnboardingStepType;
  url: (typeof kStepsInfo)[SellerOnboardingStepType]['url'];
  name: string;
  description?: string;
  subTitle?: string;
  valid: boolean;
  skipped: boolean;
  sortOrder: number;
  /** True while the seller's upload for this step is being processed. */
  loading?: boolean;
  /** The parameters of the step's page. */
  params?: () => object;
}
