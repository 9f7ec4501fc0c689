import { useState } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isPausedByHand, isRunning } from '@/domain/show/isPaused';
import { showInfo } from '@/domain/show/showInfo';
import { hasLeftCall } from '@/flows/showcase/video/useEndCallOnLeave';
import { isReloaded, isReturnedTo } from '@/services/linking/broughtBack';
import { currentUserId } from '@/services/session/currentUserId';
import { useIsInitialIndex } from './useIsInitialIndex';
import { useShowcaseRouteParams } from './useShowcaseRouteParams';

/**
 * Somebody has opened the show itself, and has not only come by: in a preview, by a swipe, with the browser's Back, for
 * something in a show that they have paused, or on the page of its announcement when it went on air.
 */
export const useIsOpened = (show: CurrentShow, isNested: boolean) => {
  const isInitialShow = useIsInitialIndex();
  const { urlCode, present } = useShowcaseRouteParams();
  const { identifier } = showInfo(show);
  const [firstIdentifier] = useState(identifier);
  if (isNested || !isInitialShow || identifier !== firstIdentifier) return false;
  if (show.type !== 'liveShow' || !isRunning(show.liveStream)) return true;
  const { liveStream } = show;
  const me = currentUserId();
  // A guest ends no pause, and the call waits while they look something up on another site, unless they have left it.
  if (me && liveStream.secondary?.userId === me) return !hasLeftCall(liveStream.id);
  const isForSomethingInIt = !!present && isPausedByHand(liveStream) && !isReloaded();
  return !isForSomethingInIt && !isReturnedTo(`/${urlCode}`);
};
