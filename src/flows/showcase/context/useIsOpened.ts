import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import { isReloaded, isReturnedTo } from '@/services/linking/broughtBack';
import { useIsInitialIndex } from './useIsInitialIndex';
import { useShowcaseRouteParams } from './useShowcaseRouteParams';

/**
 * Somebody has opened the show itself, and has not only come by: in a preview, by a swipe, with the browser's Back, or, while
 * it is paused, for something in it.
 */
export const useIsOpened = (show: CurrentShow, isNested: boolean) => {
  const isInitialShow = useIsInitialIndex();
  const { urlCode, present } = useShowcaseRouteParams();
  if (isNested || !isInitialShow) return false;
  if (show.type !== 'liveShow' || !isRunning(show.liveStream)) return true;
  const isForSomethingInIt = !!present && isPaused(show.liveStream) && !isReloaded();
  return !isForSomethingInIt && !isReturnedTo(`/${urlCode}`);
};
