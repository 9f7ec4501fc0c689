import { useEffect } from 'react';
import { filter, map, switchMap, take, throttleTime } from 'rxjs';
import { isFollowing$ } from '@/appComponents/commonActions/isFollowing$';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { config } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userProfile$ } from '@/services/profiles/userProfile$';

/** After a request, further ones are dropped for this long, in ms. */
const PAUSE = 10_000;
const untilSellerIsOffered = () => (config.IS_PROD() ? 300_000 : 5000);

/**
 * Calls `onRequest` with each user whom the viewer should be asked to follow. After some time in a show, that is its
 * seller.
 */
export const useFollowRequests = (onRequest: (profile: Profile) => void) => {
  const { displayFollowSellerUpSell$ } = useShowCaseContext();
  const sellerId = showInfo(useCurrentShow()).seller?.id;
  const isVisible = !useIsShowCaseNotVisible();

  useEffect(() => {
    if (!isVisible || !sellerId) return;
    const timer = setTimeout(() => displayFollowSellerUpSell$.next(sellerId), untilSellerIsOffered());
    return () => clearTimeout(timer);
  }, [isVisible, sellerId, displayFollowSellerUpSell$]);

  useEffect(() => {
    const requests = displayFollowSellerUpSell$
      .pipe(
        throttleTime(PAUSE),
        switchMap((userId) =>
          isFollowing$(userId).pipe(
            take(1),
            filter((isFollowing) => !isFollowing),
            map(() => userId),
          ),
        ),
        switchMap(userProfile$),
      )
      .subscribe({ next: onRequest, error: onErrorIgnore });
    return () => requests.unsubscribe();
  }, [displayFollowSellerUpSell$, onRequest]);
};
