import { useLoading } from '@/components/actions/useLoading';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { readDocDataOrNull } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

/** In ms. If the response comes sooner, the loading indicator isn't shown. */
const LOADING_DELAY = 100;

/** Fetches a user's profile. Resolves to null if there is none, or if the request failed, which alerts the user. */
export const useFetchUserProfileWithLoadingIndicator = () => {
  const loading = useLoading();
  return usePersistFn(async (uid: string): Promise<Profile | null> => {
    const timer = setTimeout(loading.show, LOADING_DELAY);
    try {
      return await readDocDataOrNull(userProfileDoc(uid));
    } catch (failure) {
      onErrorAlert(failure);
      return null;
    } finally {
      clearTimeout(timer);
      loading.hide();
    }
  });
};
