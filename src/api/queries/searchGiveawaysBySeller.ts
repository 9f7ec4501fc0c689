export { SortOrder as SearchApiControllerSearchGiveawaysBySellerOrderEnum } from './SortOrder';

export const SearchApiControllerSearchGiveawaysBySellerSourceEnum = {
  LiveStream: 'liveStream',
  UpcomingShow: 'upcomingShow',
} as const;
export type SearchApiControllerSearchGiveawaysBySellerSourceEnum =
  (typeof SearchApiControllerSearchGiveawaysBySellerSourceEnum)[keyof typeof SearchApiControllerSearchGiveawaysBySellerSourceEnum];

export const SearchApiControllerSearchGiveawaysBySellerSortByEnum = {
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchGiveawaysBySellerSortByEnum =
  (typeof SearchApiControllerSearchGiveawaysBySellerSortByEnum)[keyof typeof SearchApiControllerSearchGiveawaysBySellerSortByEnum];
