export { SortOrder as SearchApiControllerSearchProductCategoriesOrderEnum } from './SortOrder';

export const SearchApiControllerSearchProductCategoriesSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  Name: 'name',
  FullName: 'fullName',
} as const;
export type SearchApiControllerSearchProductCategoriesSortByEnum =
  (typeof SearchApiControllerSearchProductCategoriesSortByEnum)[keyof typeof SearchApiControllerSearchProductCategoriesSortByEnum];
