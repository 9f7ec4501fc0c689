import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isRunning } from '@/domain/show/isPaused';
import { isReturnedTo } from '@/services/linking/broughtBack';
import { useIsInitialIndex } from './useIsInitialIndex';
import { useShowcaseRouteParams } from './useShowcaseRouteParams';

/** Somebody has opened the show itself, and has not only come by: in a preview, by a swipe, or with the browser's Back. */
export const useIsOpened = (show: CurrentShow, isNested: boolean) => {
  const isInitialShow = useIsInitialIndex();
  const { urlCode } = useShowcaseRouteParams();
  if (isNested || !isInitialShow) return false;
  const isOnAir = show.type === 'liveShow' && isRunning(show.liveStream);
  return !(isOnAir && isReturnedTo(`/${urlCode}`));
};
