export { SortOrder as SearchApiControllerSearchProfilesFollowersOrderEnum } from './SortOrder';

export const SearchApiControllerSearchProfilesFollowersSortByEnum = {
  Id: 'id',
  Username: 'username',
  FirstName: 'firstName',
  LastName: 'lastName',
  StoreFrontName: 'storeFrontName',
  Timestamp: 'timestamp',
} as const;
export type SearchApiControllerSearchProfilesFollowersSortByEnum =
  (typeof SearchApiControllerSearchProfilesFollowersSortByEnum)[keyof typeof SearchApiControllerSearchProfilesFollowersSortByEnum];
