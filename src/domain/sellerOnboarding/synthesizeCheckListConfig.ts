import type { CheckListConfig, SellerOnboardingConfig } from '@/domain/publicConfig/PublicConfig';
import {
  getDefaultCheckListConfig,
  kDefaultMinimumInventoryListingCount,
  kDefaultMinimumPublicListingCount,
  type SellerKind,
} from './getDefaultCheckListConfig';

/** Excludes timestamps, which must be replaced as a whole instead of merged field by field. */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !('toMillis' in value);

/** Merges deeply. An undefined value keeps the earlier one; any other, even null, replaces it. */
const merge = (earlier: unknown, later: unknown): unknown => {
  if (!isRecord(earlier) || !isRecord(later)) return later === undefined ? earlier : later;
  const merged = Object.entries(later).map(([key, value]) => [key, merge(earlier[key], value)]);
  return { ...earlier, ...Object.fromEntries(merged) };
};

/** The defaults, overridden by the operators' settings for all sellers, and then by those for this kind of store. */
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
