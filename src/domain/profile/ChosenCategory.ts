import type { CategorizedResource } from './CategorizedResource';

/** A category that somebody has chosen, now or earlier: one that is gone by now may lack the rest. */
export type ChosenCategory = CategorizedResource['category'] & { id: string };
