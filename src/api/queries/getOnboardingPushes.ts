export { SortOrder as SearchApiControllerGetOnboardingPushesOrderEnum } from './SortOrder';

export const SearchApiControllerGetOnboardingPushesSortByEnum = {
  StartTime: 'startTime',
} as const;
export type SearchApiControllerGetOnboardingPushesSortByEnum =
  (typeof SearchApiControllerGetOnboardingPushesSortByEnum)[keyof typeof SearchApiControllerGetOnboardingPushesSortByEnum];
