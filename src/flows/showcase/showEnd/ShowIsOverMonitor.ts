import { useEffect, useRef } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { showInfo } from '@/domain/show/showInfo';
import { presentWhenSettled } from '@/flows/showcase/actionSheet/presentWhenSettled';

/** When the show ends, its host gets the wrap-up and everybody else a way on. */
export const ShowIsOverMonitor = () => {
  const { actions, skipPauseShowCallOnNext } = useShowCaseContext();
  const { isActive } = showInfo(useCurrentShow());
  const isHost = useIsHost();
  const wasWatching = useRef(false);
  useEffect(() => {
    if (isActive) {
      if (!isHost) wasWatching.current = true;
      return;
    }
    if (!isHost) {
      presentWhenSettled(actions, '_showIsOver', { wasWatching: wasWatching.current });
      return;
    }
    const marker = skipPauseShowCallOnNext.value;
    if (marker === 'finishManually' || marker === 'finishByRemote') return;
    skipPauseShowCallOnNext.next('finishByRemote');
    actions.current?.present('_liveStreamWrap');
  }, [isActive, isHost, actions, skipPauseShowCallOnNext]);
  return null;
};
