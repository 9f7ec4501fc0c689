import { defer, distinctUntilChanged, map, merge } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { getSessionId, madeSessionId$ } from './getSessionId';

const sessionId$ = merge(madeSessionId$, defer(getSessionId).pipe(map(({ sessionId }) => sessionId))).pipe(
  distinctUntilChanged(),
);

export const useSessionId = (initial?: string) => useObservable(sessionId$, 'current-session-id', initial);
