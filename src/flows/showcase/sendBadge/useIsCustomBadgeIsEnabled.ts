import { catchError, defer, EMPTY, map, of, startWith, tap } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

/** By store. A button that comes late pushes others from under the host's finger. */
const lastAnswers = new Map<string, boolean>();

const isCustomBadgeEnabled$ = (userId: string) =>
  defer(() => services.userService.userApiControllerGetFeatures({ userId })).pipe(
    map(({ customBadge }) => customBadge === true),
    tap((isEnabled) => lastAnswers.set(userId, isEnabled)),
    startWith(lastAnswers.get(userId) ?? false),
    catchError(() => EMPTY),
  );

/** The store may give badges of its own. The last answer until a new one is there, and false before the first; all who ask share one request. */
export const useIsCustomBadgeIsEnabled = (userId: string | undefined, enabled: boolean) =>
  useObservable(
    () => (userId && enabled ? isCustomBadgeEnabled$(userId) : of(false)),
    userId && enabled ? `user:${userId}:custom-badge` : 'no-custom-badge',
    false,
  );
