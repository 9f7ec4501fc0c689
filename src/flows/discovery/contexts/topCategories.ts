import type { CategoryRow } from '@/api/models/discovery';
import type { ServiceFactory } from '@/services/registry/serviceFactory';

/** An entry of the category bar. */
export interface TopCategoryItem {
  /** Rows and requests narrow by it. */
  id: string;
  name: string;
  /** In the tab's address. */
  urlCode: string;
}
export type TopCategoriesProvider = (services: ServiceFactory) => Promise<TopCategoryItem[]>;

export const urlCodeFromName = (name: string) =>
  name.replace(/[^A-Za-z]+/g, '-').replace(/[A-Z]/g, (letter) => letter.toLowerCase());

const toItem = ({ categoryRowId, title, urlCode }: CategoryRow): TopCategoryItem => ({
  id: categoryRowId,
  name: title,
  urlCode: urlCode || urlCodeFromName(title),
});

export const kDefaultTopCategoriesProvider: TopCategoriesProvider = async ({ discoveryService }) =>
  (await discoveryService.discoveryApiControllerGetTopCategoryRows()).topRows.map(toItem);

export const kTopCategoriesProviderFromCategoryRows: TopCategoriesProvider = async ({ discoveryService }) =>
  (await discoveryService.discoveryApiControllerGetCategoryRows()).data.map(toItem);

/** The order does not count: categories that only changed places stay as they are on screen. */
export const hasSameCategories = (some: TopCategoryItem[], others: TopCategoryItem[]) => {
  const isIn = (list: TopCategoryItem[]) => (item: TopCategoryItem) =>
    list.some(({ id, name, urlCode }) => id === item.id && name === item.name && urlCode === item.urlCode);
  return some.length === others.length && some.every(isIn(others)) && others.every(isIn(some));
};
