import { isFoundBy } from '@/domain/basics/isFoundBy';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';

export interface ChoiceBounds {
  min: number;
  max?: number;
  defaultButtonText?: string;
}

/** The title of the button under the categories, and whether it is disabled. */
export const buttonStateBySelectedCategoryCount = (
  count: number,
  { min, max = 0, defaultButtonText = 'OK' }: ChoiceBounds,
) => {
  const isTooMany = max > 0 && count > max;
  const missing = isTooMany ? 0 : min - count;
  if (missing > 0) return { disabled: true, title: `Choose ${missing} More` };
  return { disabled: isTooMany || count === 0, title: defaultButtonText };
};

export const filterCategoryWithQuery = (
  query: string,
  { title, name }: Pick<ChosenCategory, 'title' | 'name'>,
) => [title, name].some((text) => isFoundBy(query, text ?? ''));

/** Removes the category if it is chosen, otherwise appends it. */
export const toggleCategory = (chosen: readonly ChosenCategory[], category: ChosenCategory) =>
  chosen.some(({ id }) => id === category.id)
    ? chosen.filter(({ id }) => id !== category.id)
    : [...chosen, category];
