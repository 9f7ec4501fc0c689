import { memo, useEffect } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { makeDebug } from '@/services/debug';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

const debug = makeDebug('current-show-tracker', false);

/** Tells the rest of the app what the user watches: the show as it was when it came on view. */
export const TrackCurrentShow = memo(({ show, isNested }: { show?: CurrentShow; isNested?: boolean }) => {
  const { currentShow$ } = useAppContext();
  const latest = useAutoUpdatingRef(show);
  const urlCode = show && showInfo(show).urlCode;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another show, not another version of it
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
