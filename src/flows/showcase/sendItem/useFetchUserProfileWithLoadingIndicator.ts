import { firstValueFrom } from 'rxjs';
import { useLoading } from '@/components/actions/useLoading';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { docDataWithIdOrNull } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

/** A quick answer comes without a flash of the indicator. */
const PATIENCE = 100;

/** Reads somebody's profile. Fulfils with nothing when there is none, or once the user knows why it failed. */
export const useFetchUserProfileWithLoadingIndicator = () => {
  const loading = useLoading();
  return usePersistFn(async (uid: string): Promise<Profile | null> => {
    const patience = setTimeout(loading.show, PATIENCE);
    try {
      return await firstValueFrom(docDataWithIdOrNull(userProfileDoc(uid)));
    } catch (failure) {
      onErrorAlert(failure);
      return null;
    } finally {
      clearTimeout(patience);
      loading.hide();
    }
  });
};
