import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** The properties that describe a show in analytics events. */
export const showFacts = (show: CurrentShow) => {
  const { identifier, urlCode } = showInfo(show);
  return { showId: identifier, showUrl: urlCode, showType: show.type };
};
