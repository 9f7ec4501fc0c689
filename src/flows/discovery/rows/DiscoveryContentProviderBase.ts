import type { ReactNode } from 'react';
import {
  catchError,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  interval,
  map,
  merge,
  type Observable,
  of,
  retry,
  scan,
  shareReplay,
  startWith,
  switchMap,
  take,
  takeWhile,
  timer,
} from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import { sentenceCase } from '@/domain/basics/sentenceCase';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { currentUserId$ } from '@/services/session/currentUserId$';

export interface DiscoveryContentProviderOptions {
  /** Each value asks the row to fetch again; `refreshInterval` then counts for nothing. */
  refreshSignal$?: Observable<unknown>;
  /** Milliseconds. The row then also refreshes after each break. */
  refreshInterval?: number;
  /** Whether the page of the rows is in front. */
  focused$?: Observable<boolean>;
  /** Nobody sees what these users sell, own or wrote. */
  blockedUserIdSet?: ReadonlySet<string>;
  categoryRowId?: string;
  categoryUrlCode?: string;
  /** On an event's page. */
  eventId?: string;
  limit?: number;
}
export interface ContentLoaderProps {
  containerWidth: number;
}

const RETRIES = 3;
const { error: report } = makeDebug('discovery', true);

const refreshSignal = (options: DiscoveryContentProviderOptions): Observable<unknown> => {
  const { refreshSignal$, refreshInterval = 0, focused$ } = options;
  // Whoever signs in or out meanwhile waits for the next tick.
  const regular$ =
    refreshInterval > 0
      ? currentUserId$.pipe(
          take(1),
          switchMap((user) => merge(interval(refreshInterval), backInTouch$).pipe(startWith(user))),
        )
      : EMPTY;
  const signal$ = refreshSignal$ ?? regular$;
  // Losing the focus stops nothing; gaining it begins anew, and so refreshes at once.
  return focused$
    ? focused$.pipe(
        filter(Boolean),
        switchMap(() => signal$),
      )
    : signal$;
};

/** One row of a discovery page: it knows one kind of content, fetches it and draws it. */
export abstract class DiscoveryContentProviderBase {
  /** The key in words, for the log. */
  readonly name: string;
  readonly discoveryService: ServiceFactory['discoveryService'];
  readonly refreshSignal$: Observable<unknown>;
  /** For a row that is available before it has loaded: false while it turns out to have nothing. */
  readonly hasContent$: Observable<boolean> = of(true);

  constructor(
    readonly key: string,
    readonly serviceFactory: ServiceFactory,
    readonly navigation: RootNavigation,
    readonly options: DiscoveryContentProviderOptions = {},
  ) {
    this.name = sentenceCase(key).toLowerCase();
    this.discoveryService = serviceFactory.discoveryService;
    this.refreshSignal$ = refreshSignal(options);
  }

  /** False hides the row. */
  abstract available$(): Observable<boolean>;
  abstract renderContent(): ReactNode;
  abstract renderContentLoader(props: ContentLoaderProps): ReactNode;

  hasMoreContents() {
    return true;
  }
  navigateToMoreContentsPage(): void {
    throw new Error('Method not implemented.');
  }

  /** What the row fetches at each refresh. Without an answer it stays as it was; at first it is empty. */
  protected refreshed<T>(fetch: () => Promise<T[]>): Observable<T[]> {
    return this.refreshSignal$.pipe(
      switchMap(() => this.observableWithAutoRetryAndErrorSilenced<T[] | undefined>(fetch, undefined)),
      scan((before: T[], fresh) => fresh ?? before, []),
    );
  }

  /** The same with each entry once. All who follow it share one request. */
  protected refreshedList<T extends { id: string }>(fetch: () => Promise<T[]>): Observable<T[]> {
    return this.refreshed(fetch).pipe(
      map((entries) =>
        entries.filter(({ id }, place) => entries.findIndex((one) => one.id === id) === place),
      ),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /** Asks once at each refresh. Without an answer the list stays as it was; at first it is empty. */
  protected lastAnsweredList<T>(fetch: () => Promise<T[]>): Observable<T[]> {
    return this.refreshSignal$.pipe(
      switchMap(() => fetch().catch(onErrorIgnore)),
      scan((before: T[], fresh) => fresh ?? before, []),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /** Read once. While there is nothing, the page's next visit asks again, and so does the end of a break. */
  protected firstPage<T>(fetch: () => Promise<T[]>): Observable<T[]> {
    const { focused$ = of(true) } = this.options;
    return merge(focused$.pipe(filter(Boolean)), backInTouch$).pipe(
      exhaustMap(() => this.observableWithAutoRetryAndErrorSilenced(fetch, [])),
      takeWhile((entries) => !entries.length, true),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /** Asks up to four times, then makes do with the fallback. */
  observableWithAutoRetryAndErrorSilenced<T>(fetch: () => Promise<T>, fallback: T) {
    return this.observableWrappedWithAutoRetryAndErrorSilenced(defer(fetch), fallback);
  }

  observableWrappedWithAutoRetryAndErrorSilenced<T>(source$: Observable<T>, fallback: T) {
    return source$.pipe(
      retry({ count: RETRIES, delay: (_, attempt) => timer(attempt * 1000) }),
      catchError((failure: Partial<Error> | undefined) => {
        report('error fetch %s: %s', this.name, failure?.message ?? '');
        return of(fallback);
      }),
    );
  }
}
