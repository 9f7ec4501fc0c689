import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** What the analytics events say of a show. */
export const showFacts = (show: CurrentShow) => {
  const { identifier, urlCode } = showInfo(show);
  return { showId: identifier, showUrl: urlCode, showType: show.type };
};
