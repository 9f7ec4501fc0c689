import { memo, useEffect } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { makeDebug } from '@/services/debug';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

const debug = makeDebug('current-show-tracker', false);

/**
 * Sets the app-wide `currentShow$` to the show that the user watches. Later changes of that show's data are ignored.
 */
export const TrackCurrentShow = memo(({ show, isNested }: { show?: CurrentShow; isNested?: boolean }) => {
  const { currentShow$ } = useAppContext();
  const latest = useAutoUpdatingRef(show);
  const urlCode = show && showInfo(show).urlCode;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only for another show, not for changes of the same one
  useEffect(() => {
    const watched = latest.current;
    if (watched && !currentShow$.value) {
      debug('watching %s', urlCode);
      currentShow$.next({ ...watched, isNested });
    } else if (!watched && currentShow$.value) {
      debug('watching nothing');
      currentShow$.next(undefined);
    }
    return () => {
      if (!currentShow$.value) return;
      debug('left %s', urlCode);
      currentShow$.next(undefined);
    };
  }, [urlCode, isNested]);
  return null;
});
