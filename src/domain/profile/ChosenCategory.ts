import type { CategorizedResource } from './CategorizedResource';

/** A category that a user has chosen. If it has been deleted since, only the id is certain. */
export type ChosenCategory = CategorizedResource['category'] & { id: string };
