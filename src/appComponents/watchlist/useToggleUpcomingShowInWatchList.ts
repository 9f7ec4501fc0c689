import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { currentUserId } from '@/services/session/currentUserId';

/** Whether the show is on the signed-in user's watch list, and the function that toggles it. */
export const useToggleUpcomingShowInWatchList = (upcomingShow: UpcomingShow) => {
  const { useIsInWatchList, addToWatchList, removeFromWatchList } = useCommonAPI();
  const presentLogin = usePresentLogin();
  const added = useIsInWatchList(upcomingShow.id);
  const toggleInWatchlist = useOnPromise(async () => {
    if (added) return removeFromWatchList(upcomingShow);
    if (!currentUserId()) await presentLogin();
    await addToWatchList(upcomingShow);
  });
  // A show that has begun can be taken off the list, but no longer put on it.
  const disabled = !added && upcomingShow.startsAt.toMillis() < Date.now();
  return { added, disabled, toggleInWatchlist };
};
