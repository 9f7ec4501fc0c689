import type { TopCategoryItem } from '@/flows/discovery/contexts/topCategories';

/** An entry of the category bar. "Home" is the first one, at index 0. */
export type NavItem = { type: 'home' } | ({ type: 'category' } & TopCategoryItem);

export const toNavItems = (categories: TopCategoryItem[]): NavItem[] => [
  { type: 'home' },
  ...categories.map((category) => ({ type: 'category' as const, ...category })),
];

export const chipLabel = (item: NavItem) => (item.type === 'home' ? 'Home' : item.name);
