import type { CheckListSection, SellerOnboardingSection } from '@/domain/publicConfig/PublicConfig';

export const kDefaultMinimumInventoryListingCount = 20;
export const kDefaultMinimumPublicListingCount = 10;

export interface SellerKind {
  isCreator: boolean;
  isKvrPayEnabled: boolean;
  isKvrPayEnforced: boolean;
}

/** The checklist without any settings from the operators. */
export const getDefaultCheckListConfig = ({
  isCreator,
  isKvrPayEnabled,
  isKvrPayEnforced,
  overriddenRequired,
}: SellerKind & { overriddenRequired?: boolean }) =>
  ({
    kvr_pay: {
      sort_order: 10,
      required: overriddenRequired ?? (!isCreator && isKvrPayEnforced && isKvrPayEnabled),
      title: 'Get Paid via Stripe',
      description:
        'Everything you need to accept payments and run your shop with Stripe. Just hook up your bank account to get started.',
    },
    store_info: {
      sort_order: 20,
      required: overriddenRequired ?? true,
      title: 'Store Info',
      description: 'Upload profile picture, set the name, bio and categories for your store',
    },
    store_reel: {
      sort_order: 30,
      required: overriddenRequired ?? true,
      title: 'Store Reel',
      description:
        'Introduce your store with a quick video about who you are and what you sell. (This reel will play on a loop when you do not have scheduled or live shows).',
    },
    business_location: {
      sort_order: 40,
      required: overriddenRequired ?? !isCreator,
      title: 'Business Location',
      description: 'Your business location is required to start selling',
    },
    shipping_options: {
      sort_order: 50,
      required: overriddenRequired ?? !isCreator,
      title: 'Shipping Options',
      description: 'Select and configure your preferred shipping option',
    },
    inventory_listings: {
      sort_order: 60,
      required: overriddenRequired ?? isCreator,
      title: 'Inventory',
      description: 'You have to add at least {limit} products to your inventory before start selling',
    },
    store_favorites: {
      sort_order: 70,
      required: overriddenRequired ?? isCreator,
      title: 'Storefront',
      description:
        'You have to include at least {limit} products to your storefront, which are available for customers to purchase 24/7 via your KVR storefront, Store Reel, upcoming show’s Preview Video or by sharing the product listing’s url.',
    },
    rovanta: {
      sort_order: 80,
      required: overriddenRequired ?? true,
      title: 'Rovanta',
      description:
        'Rovanta can automatically respond to comments and send personalized DMs on your social selling channels.',
    },
  }) satisfies Record<SellerOnboardingSection, CheckListSection>;

/** A checklist in which no step is required. */
export const kCheckListWithoutSteps = getDefaultCheckListConfig({
  isCreator: false,
  isKvrPayEnabled: false,
  isKvrPayEnforced: false,
  overriddenRequired: false,
});
