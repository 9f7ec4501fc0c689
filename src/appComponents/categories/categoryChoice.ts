import { isFoundBy } from '@/domain/basics/isFoundBy';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';

export interface ChoiceBounds {
  min: number;
  max?: number;
  defaultButtonText?: string;
}

/** What the button under the categories says, and whether there is no going on yet. */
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
  { title = '', name = '' }: Pick<ChosenCategory, 'title' | 'name'>,
) => [title, name].some((text) => isFoundBy(query, text));

/** The choice after a press on a category: without it, or with it at the end. */
export const toggleCategory = (chosen: readonly ChosenCategory[], category: ChosenCategory) =>
  chosen.some(({ id }) => id === category.id)
    ? chosen.filter(({ id }) => id !== category.id)
    : [...chosen, category];
