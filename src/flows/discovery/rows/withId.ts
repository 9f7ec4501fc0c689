import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** Pages are joined by the ids of their items. */
export const withId = (show: CurrentShow) => ({ ...show, id: showInfo(show).identifier });
