export const SearchApiControllerSearchReplayLiveStreamsSortByEnum = {
  Title: 'title',
  StoreFrontName: 'storeFrontName',
  CreatedAt: 'createdAt',
  DisconnectedAt: 'disconnectedAt',
  LastReplayedAt: 'lastReplayedAt',
} as const;
export type SearchApiControllerSearchReplayLiveStreamsSortByEnum =
  (typeof SearchApiControllerSearchReplayLiveStreamsSortByEnum)[keyof typeof SearchApiControllerSearchReplayLiveStreamsSortByEnum];
