import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { fromUrlCode$ } from '@/appComponents/currentShow/fromUrlCode$';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { ObservableResource } from '@/services/observables/ObservableResource';
import type { ObservableResourceHolder } from '@/services/observables/ObservableResourceHolder';

/** Resolves to the show for a URL code, or to undefined on failure. Reuses what is loaded. */
export const getShow = async (
  holder: ObservableResourceHolder,
  urlCode: string,
  reelOnly = false,
): Promise<CurrentShow | undefined> => {
  const loaded = reelOnly ? undefined : showCaseRow$.value.find((show) => showInfo(show).urlCode === urlCode);
  if (loaded) return loaded;
  const code = reelOnly ? SpecialUrlCode.urlCodeWithReelOnly(urlCode) : urlCode;
  const state = holder
    .getOrCreate(`query-code-current-show-${code}`, () => new ObservableResource(fromUrlCode$(code)))
    .reveal();
  if (state.type === 'value') return state.value;
  return state.type === 'pending' ? state.getPromise().catch(() => undefined) : undefined;
};
