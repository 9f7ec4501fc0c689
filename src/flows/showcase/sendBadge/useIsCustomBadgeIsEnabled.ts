import { catchError, defer, map, of } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

const isCustomBadgeEnabled$ = (userId: string) =>
  defer(() => services.userService.userApiControllerGetFeatures({ userId })).pipe(
    map(({ customBadge }) => customBadge === true),
    catchError(() => of(false)),
  );

/** The store may give badges of its own. False until that is known; all who ask share one request. */
export const useIsCustomBadgeIsEnabled = (userId: string | undefined, enabled: boolean) =>
  useObservable(
    () => (userId && enabled ? isCustomBadgeEnabled$(userId) : of(false)),
    userId && enabled ? `user:${userId}:custom-badge` : 'no-custom-badge',
    false,
  );
