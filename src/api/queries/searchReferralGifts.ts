export { SortOrder as SearchApiControllerSearchReferralGiftsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchReferralGiftsSortByEnum = {
  SortedAt: 'sortedAt',
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchReferralGiftsSortByEnum =
  (typeof SearchApiControllerSearchReferralGiftsSortByEnum)[keyof typeof SearchApiControllerSearchReferralGiftsSortByEnum];
