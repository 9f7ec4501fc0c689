import { useEffect, useRef } from 'react';
import { switchMap } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { isPaying, openScreens$ } from '@/appComponents/showSheet/afterPaying';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { showInfo } from '@/domain/show/showInfo';

const onceSettled = (screens: SheetScreens) =>
  new Promise<SheetScreens>((resolve) => whenIdle(() => resolve(screens)));

/** When the show ends, opens the wrap-up page for its host, and the page "show is over" for everybody else. */
export const ShowIsOverMonitor = ({ viewingPastShow = false }) => {
  const { actions, sheetScreens$, skipPauseShowCallOnNext } = useShowCaseContext();
  const { isActive } = showInfo(useCurrentShow());
  const isHost = useIsHost();
  const wasWatching = useRef(false);
  useEffect(() => {
    if (isActive) {
      wasWatching.current = true;
      return;
    }
    if (viewingPastShow && !wasWatching.current) return;
    if (!isHost) {
      let isDue = true;
      const settled$ = openScreens$(sheetScreens$).pipe(switchMap(onceSettled));
      const waiting = settled$.subscribe((screens) => {
        const isOpen = screens.includes('_showIsOver');
        // Accepting or paying for something on top of that page closes the whole sheet: the page is then due again.
        if (isPaying(screens)) isDue ||= isOpen;
        else if (isDue) {
          isDue = false;
          const params = { wasWatching: wasWatching.current };
          if (!isOpen) actions.current?.present('_showIsOver', params, { opensByItself: true });
        }
      });
      return () => waiting.unsubscribe();
    }
    const marker = skipPauseShowCallOnNext.value;
    if (marker === 'finishManually' || marker === 'finishByRemote') return;
    skipPauseShowCallOnNext.next('finishByRemote');
    actions.current?.present('_liveStreamWrap', undefined, { opensByItself: true });
  }, [viewingPastShow, isActive, isHost, actions, sheetScreens$, skipPauseShowCallOnNext]);
  return null;
};
