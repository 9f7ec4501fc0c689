export { SortOrder as SearchApiControllerSearchProfilesFollowingsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchProfilesFollowingsSortByEnum = {
  Id: 'id',
  Username: 'username',
  FirstName: 'firstName',
  LastName: 'lastName',
  StoreFrontName: 'storeFrontName',
  Timestamp: 'timestamp',
} as const;
export type SearchApiControllerSearchProfilesFollowingsSortByEnum =
  (typeof SearchApiControllerSearchProfilesFollowingsSortByEnum)[keyof typeof SearchApiControllerSearchProfilesFollowingsSortByEnum];

export const SearchApiControllerSearchProfilesFollowingsUserTypeEnum = {
  Guest: 'guest',
  Normal: 'normal',
  Seller: 'seller',
  VerifiedSeller: 'verifiedSeller',
} as const;
export type SearchApiControllerSearchProfilesFollowingsUserTypeEnum =
  (typeof SearchApiControllerSearchProfilesFollowingsUserTypeEnum)[keyof typeof SearchApiControllerSearchProfilesFollowingsUserTypeEnum];
