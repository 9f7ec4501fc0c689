import type { StoreStats } from '@/appComponents/storeStats/StoreStats';
import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';

const MIN_SOLD_ITEMS = 100;

/** Which statistics a profile shows. Low numbers are hidden, because they would discourage buyers. */
export const storeStatsVisibility = (
  stats: Pick<StoreStats, 'productsSoldNumeric' | 'hoursViewedNumeric'> | null | undefined,
  isCreator: boolean,
  { profile_page }: PublicConfig,
) => {
  if (!stats) return { hideStoreStats: false, showHoursLiveStat: false };
  const { stats_visible_min_sold_items: minSold = MIN_SOLD_ITEMS, hours_live_visible_min_hours: minHours } =
    profile_page?.creator ?? {};
  const hours = stats.hoursViewedNumeric;
  return {
    hideStoreStats: stats.productsSoldNumeric < minSold,
    showHoursLiveStat: isCreator ? minHours !== undefined && hours >= minHours : hours > 0,
  };
};
