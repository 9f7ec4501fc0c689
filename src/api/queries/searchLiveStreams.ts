export { SortOrder as SearchApiControllerSearchLiveStreamsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchLiveStreamsStatusEnum = {
  Initialized: 'initialized',
  Available: 'available',
  Finished: 'finished',
  Aborted: 'aborted',
} as const;
export type SearchApiControllerSearchLiveStreamsStatusEnum =
  (typeof SearchApiControllerSearchLiveStreamsStatusEnum)[keyof typeof SearchApiControllerSearchLiveStreamsStatusEnum];

export const SearchApiControllerSearchLiveStreamsPermissionEnum = {
  All: 'all',
  Follower: 'follower',
  NoOne: 'no-one',
} as const;
export type SearchApiControllerSearchLiveStreamsPermissionEnum =
  (typeof SearchApiControllerSearchLiveStreamsPermissionEnum)[keyof typeof SearchApiControllerSearchLiveStreamsPermissionEnum];

export const SearchApiControllerSearchLiveStreamsSortByEnum = {
  Title: 'title',
  StoreFrontName: 'storeFrontName',
  CreatedAt: 'createdAt',
  DisconnectedAt: 'disconnectedAt',
  LastReplayedAt: 'lastReplayedAt',
} as const;
export type SearchApiControllerSearchLiveStreamsSortByEnum =
  (typeof SearchApiControllerSearchLiveStreamsSortByEnum)[keyof typeof SearchApiControllerSearchLiveStreamsSortByEnum];
