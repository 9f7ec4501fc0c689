import { useEffect, useState } from 'react';
import { filter, merge, skip, startWith, switchMap } from 'rxjs';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { isSeller } from '@/domain/profile/isSeller';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { sellerApplicationSubmitted$ } from './sellerApplicationSubmitted$';

const failures = makeDebug('seller-application:status', true);

/** The status of the user's latest seller application: null without one, undefined until it has loaded. */
export const useGetAppSellerApplicationStatus = () => {
  const { userService } = useServiceFactory();
  const isFocused$ = useIsPageFocused$();
  const userId = useCurrentUserId();
  const profile = useCurrentUserProfile();
  const sells = !!profile && isSeller(profile);
  const [status, setStatus] = useState<ApplicationStatus | null | undefined>(() =>
    sells ? ApplicationStatus.Approved : undefined,
  );

  useEffect(() => {
    if (!userId || sells) return;
    const fetchStatus = async () => {
      try {
        const { data } = await userService.userApiControllerGetLatestAppSellerApplication({ userId });
        return data?.status ?? null;
      } catch (failure) {
        if (errorMessage(failure) !== 'Forbidden resource') failures.error('%s', failure);
        return undefined;
      }
    };
    const returns$ = isFocused$.pipe(skip(1), filter(Boolean));
    const subscription = merge(returns$, backInTouch$, sellerApplicationSubmitted$)
      .pipe(startWith(null), switchMap(fetchStatus))
      .subscribe((latest) => latest !== undefined && setStatus(latest));
    return () => subscription.unsubscribe();
  }, [userId, sells, isFocused$, userService]);
  return status;
};
