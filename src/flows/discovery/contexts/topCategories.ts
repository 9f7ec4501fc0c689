import type { CategoryRow } from '@/api/models/discovery';
import type { ServiceFactory } from '@/services/registry/serviceFactory';

/** An entry of the category bar. */
export interface TopCategoryItem {
  /** Used to filter rows and requests by category. */
  id: string;
  name: string;
  /** Used in the tab's URL. */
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

/** Ignores the order: if the categories were only reordered, the bar on the screen stays as it is. */
export const hasSameCategories = (some: TopCategoryItem[], others: TopCategoryItem[]) => {
  const isIn = (list: TopCategoryItem[]) => (item: TopCategoryItem) =>
    list.some(({ id, name, urlCode }) => id === item.id && name === item.name && urlCode === item.urlCode);
  return some.length === others.length && some.every(isIn(others)) && others.every(isIn(some));
};
