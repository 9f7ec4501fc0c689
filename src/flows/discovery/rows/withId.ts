import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** Adds the `id` that paginated lists need to merge their pages. */
export const withId = (show: CurrentShow) => ({ ...show, id: showInfo(show).identifier });
