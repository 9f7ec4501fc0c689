import type { CheckListConfig, SellerOnboardingConfig } from '@/domain/publicConfig/PublicConfig';
import {
  getDefaultCheckListConfig,
  kDefaultMinimumInventoryListingCount,
  kDefaultMinimumPublicListingCount,
  type SellerKind,
} from './getDefaultCheckListConfig';

/** A timestamp is one value, and no record. */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !('toMillis' in value);

/** A value that is missing keeps the earlier one; every other, null too, replaces it. */
const merge = (earlier: unknown, later: unknown): unknown => {
  if (!isRecord(earlier) || !isRecord(later)) return later === undefined ? earlier : later;
  const merged = Object.entries(later).map(([key, value]) => [key, merge(earlier[key], value)]);
  return { ...earlier, ...Object.fromEntries(merged) };
};

/** One seller's checklist: the defaults, under what the operators have set for all and for this kind of store. */
export const synthesizeCheckListConfig = (
  kind: SellerKind,
  config: SellerOnboardingConfig | undefined,
): CheckListConfig => {
  const partials = config?.check_list_config;
  const layers = [partials?.default ?? {}, partials?.[kind.isCreator ? 'creator' : 'business'] ?? {}];
  const merged = layers.reduce(merge, getDefaultCheckListConfig(kind)) as CheckListConfig;
  const { inventory_listings: inventory, store_favorites: storefront } = merged;
  return {
    ...merged,
    inventory_listings: {
      ...inventory,
      min_listing_count:
        inventory?.min_listing_count ??
        config?.min_inventory_listing_count ??
        kDefaultMinimumInventoryListingCount,
    },
    store_favorites: {
      ...storefront,
      min_listing_count:
        storefront?.min_listing_count ??
        config?.min_public_listing_count ??
        kDefaultMinimumPublicListingCount,
    },
  };
};

/** How many products the two steps about listings ask for. */
export const listingMinimums = ({ inventory_listings, store_favorites }: CheckListConfig) => ({
  inventory: inventory_listings?.min_listing_count ?? kDefaultMinimumInventoryListingCount,
  storefront: store_favorites?.min_listing_count ?? kDefaultMinimumPublicListingCount,
});
