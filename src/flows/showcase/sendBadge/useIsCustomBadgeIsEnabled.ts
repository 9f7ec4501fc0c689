import { catchError, defer, EMPTY, map, of, startWith, tap } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

/**
 * The last result for each store. If the badge button appeared late, it could move another button just as the host
 * presses it.
 */
const lastResults = new Map<string, boolean>();

const isCustomBadgeEnabled$ = (userId: string) =>
  defer(() => services.userService.userApiControllerGetFeatures({ userId })).pipe(
    map(({ customBadge }) => customBadge === true),
    tap((isEnabled) => lastResults.set(userId, isEnabled)),
    startWith(lastResults.get(userId) ?? false),
    catchError(() => EMPTY),
  );

/**
 * Whether the store may give custom badges. Starts with the last known answer, or false; concurrent callers share one
 * request.
 */
export const useIsCustomBadgeIsEnabled = (userId: string | undefined, enabled: boolean) =>
  useObservable(
    () => (userId && enabled ? isCustomBadgeEnabled$(userId) : of(false)),
    userId && enabled ? `user:${userId}:custom-badge` : 'no-custom-badge',
    false,
  );
