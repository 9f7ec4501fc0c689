import { BehaviorSubject } from 'rxjs';
import type { AnyShow } from '@/domain/show/AnyShow';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useStableRef } from '@/services/observables/useStableRef';
import type { AsyncPaginationState } from '@/services/paging/PaginationState';
import { shows$ } from './shows$';
import { useSellerReplays } from './useSellerReplays';

/** A seller's live and upcoming shows, followed by the recordings, which load page by page. */
export const useProfileShows = (pageSize: number): AsyncPaginationState<AnyShow> => {
  const { profile } = useProfileContext();
  const restart$ = useStableRef(() => new BehaviorSubject(0));
  const shows = useLocalObservable(() => shows$(profile, restart$), [profile], null);
  const replays = useSellerReplays(pageSize);
  const refresh = usePersistFn(async () => {
    restart$.next(restart$.value + 1);
    await replays.refresh().catch(onErrorIgnore);
  });
  return { ...replays, data: [...(shows ?? []), ...replays.data], refresh };
};
