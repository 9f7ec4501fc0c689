import { catchError, concat, type Observable, of, skip, switchMap, take } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { DiscoveryContentProviderBase } from './DiscoveryContentProviderBase';

/** Whether to show the row. If checking that fails, the row is hidden until its next refresh. */
export const isRowAvailable$ = (provider: DiscoveryContentProviderBase): Observable<boolean> =>
  provider.available$().pipe(
    catchError((failure, again$) => {
      onErrorIgnore(failure);
      const nextRefresh$ = provider.refreshSignal$.pipe(skip(1), take(1));
      return concat(of(false), nextRefresh$.pipe(switchMap(() => again$)));
    }),
  );
