import { firstValueFrom } from 'rxjs';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { sellerPublicActiveLiveShow$ } from '@/services/shows/sellerPublicActiveLiveShow$';

/** The list may be minutes old, so a press first checks whether the seller is still live. */
const runningShow = async ({ id, liveStream }: Store) => {
  const { initialized, aborted, finished } = liveStream?.primary.status ?? {};
  if (!initialized || aborted || finished) return undefined;
  return firstValueFrom(sellerPublicActiveLiveShow$(id)).catch(onErrorIgnore);
};

/** Opens the store's live show, or else its seller's profile. */
export const useOpenFeaturedStore = () => {
  const openShow = useCommonAPI().useOpenShow();
  const openUserProfile = useOpenUserProfile();
  return usePersistFn(async (store: Store) => {
    const stream = await runningShow(store);
    if (stream) openShow(CurrentShow.LiveShow.create(stream));
    else await openUserProfile({ uid: store.id, scene: 'discovery_recommended_seller' });
  });
};
