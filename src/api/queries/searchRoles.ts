export { SortOrder as SearchApiControllerSearchRolesOrderEnum } from './SortOrder';

export const SearchApiControllerSearchRolesRolesEnum = {
  Moderator: 'moderator',
  Seller: 'seller',
  SystemAdmin: 'system-admin',
  User: 'user',
  Finance: 'finance',
  AgencyAdmin: 'agency-admin',
  AgencyUser: 'agency-user',
} as const;
export type SearchApiControllerSearchRolesRolesEnum =
  (typeof SearchApiControllerSearchRolesRolesEnum)[keyof typeof SearchApiControllerSearchRolesRolesEnum];

export const SearchApiControllerSearchRolesSortByEnum = {
  Id: 'id',
} as const;
export type SearchApiControllerSearchRolesSortByEnum =
  (typeof SearchApiControllerSearchRolesSortByEnum)[keyof typeof SearchApiControllerSearchRolesSortByEnum];
