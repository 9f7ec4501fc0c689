import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { joinedShows$ } from '@/services/shows/joinedShows$';

/** Returns a function to call once the viewer has joined: closes the gate, and has the show request its video again. */
export const useEnterShow = (liveStreamId: string) => {
  const step = useAppModalNavigation();
  const rootNavigation = useRootNavigation();
  return usePersistFn(() => {
    joinedShows$.next(liveStreamId);
    // The viewer may have left while the join was under way.
    if (step.isFocused()) rootNavigation.goBack();
  });
};
