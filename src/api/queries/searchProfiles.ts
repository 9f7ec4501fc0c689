export { SortOrder as SearchApiControllerSearchProfilesOrderEnum } from './SortOrder';

export const SearchApiControllerSearchProfilesFilterByEnum = {
  Any: 'any',
  FirstName: 'firstName',
  LastName: 'lastName',
  Email: 'email',
  StoreFrontName: 'storeFrontName',
  Username: 'username',
} as const;
export type SearchApiControllerSearchProfilesFilterByEnum =
  (typeof SearchApiControllerSearchProfilesFilterByEnum)[keyof typeof SearchApiControllerSearchProfilesFilterByEnum];

export const SearchApiControllerSearchProfilesUserTypeEnum = {
  Guest: 'guest',
  Normal: 'normal',
  Seller: 'seller',
  VerifiedSeller: 'verifiedSeller',
} as const;
export type SearchApiControllerSearchProfilesUserTypeEnum =
  (typeof SearchApiControllerSearchProfilesUserTypeEnum)[keyof typeof SearchApiControllerSearchProfilesUserTypeEnum];

export const SearchApiControllerSearchProfilesSortByEnum = {
  Name: 'name',
  Email: 'email',
  CreatedAt: 'createdAt',
  StoreFrontName: 'storeFrontName',
} as const;
export type SearchApiControllerSearchProfilesSortByEnum =
  (typeof SearchApiControllerSearchProfilesSortByEnum)[keyof typeof SearchApiControllerSearchProfilesSortByEnum];
