import { useEffect, useRef } from 'react';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { debug } from './debug';

interface OpenWithRowOptions {
  loadMore: () => void;
  /** Called when the viewer has swiped to another show. */
  onSwitch: (show: CurrentShow | undefined) => void;
}

/** Opens a show so that the viewer can swipe through the row, including shows that the row loads meanwhile. */
export const useOpenWithRow = (shows: CurrentShow[], { loadMore, onSwitch }: OpenWithRowOptions) => {
  const openShow = useCommonAPI().useOpenShow();
  const isOpen = useRef(false);
  const latest = useAutoUpdatingRef(shows);
  const sequence = shows.map((show) => showInfo(show).identifier).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: new versions of the same shows don't matter
  useEffect(() => {
    if (!isOpen.current) return;
    debug('available shows changed & showcase still open, update shows in showcase row');
    showCaseRow$.next(latest.current);
  }, [sequence]);

  const switchTo = usePersistFn((index: number, count: number) => {
    if (index >= count - 2) loadMore();
    onSwitch(shows[index]);
  });
  return usePersistFn((show: CurrentShow) =>
    openShow(show, shows, {
      onOpen: () => {
        isOpen.current = true;
      },
      onClosed: () => {
        isOpen.current = false;
      },
      onSwitch: switchTo,
    }),
  );
};
