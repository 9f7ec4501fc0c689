import { useCallback } from 'react';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { fromUrlCode$ } from '@/appComponents/currentShow/fromUrlCode$';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { ObservableResource } from '@/services/observables/ObservableResource';
import { useObservableResourceHolder } from '@/services/observables/useObservableResourceHolder';

/** Returns a function that resolves to the show for a URL code, or to undefined on failure. Reuses what is loaded. */
export const useGetShowFn = () => {
  const holder = useObservableResourceHolder();
  return useCallback(
    async (urlCode: string, reelOnly = false): Promise<CurrentShow | undefined> => {
      const loaded = reelOnly
        ? undefined
        : showCaseRow$.value.find((show) => showInfo(show).urlCode === urlCode);
      if (loaded) return loaded;
      const code = reelOnly ? SpecialUrlCode.urlCodeWithReelOnly(urlCode) : urlCode;
      const state = holder
        .getOrCreate(`query-code-current-show-${code}`, () => new ObservableResource(fromUrlCode$(code)))
        .reveal();
      if (state.type === 'value') return state.value;
      return state.type === 'pending' ? state.getPromise().catch(() => undefined) : undefined;
    },
    [holder],
  );
};
