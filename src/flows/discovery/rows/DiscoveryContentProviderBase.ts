import type { ReactNode } from 'react';
import {
  BehaviorSubject,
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
  pipe,
  retry,
  scan,
  shareReplay,
  startWith,
  switchMap,
  take,
  takeWhile,
  tap,
  timer,
} from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import { sentenceCase } from '@/domain/basics/sentenceCase';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { untilAnswered } from '@/services/async/untilAnswered';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { nullIfRefused } from '@/services/rest/nullIfRefused';
import { currentUserId$ } from '@/services/session/currentUserId$';

export interface DiscoveryContentProviderOptions {
  /** The row refreshes whenever this emits. If set, `refreshInterval` is ignored. */
  refreshSignal$?: Observable<unknown>;
  /** In milliseconds. If set, the row also refreshes when the app is back online or in the foreground. */
  refreshInterval?: number;
  /** Whether the page with the rows has the focus. */
  focused$?: Observable<boolean>;
  /** The users whom the viewer has blocked: their shows, products, stores and videos are hidden. */
  blockedUserIdSet?: ReadonlySet<string>;
  categoryRowId?: string;
  categoryUrlCode?: string;
  /** Only set on an event's page. */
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
  // Starts once it is known who is signed in. A later sign-in or sign-out doesn't restart the interval.
  const regular$ =
    refreshInterval > 0
      ? currentUserId$.pipe(
          take(1),
          switchMap((user) => merge(interval(refreshInterval), backInTouch$).pipe(startWith(user))),
        )
      : EMPTY;
  const signal$ = refreshSignal$ ?? regular$;
  // Losing the focus doesn't stop the refreshes. Regaining it subscribes again, and so refreshes immediately.
  return focused$
    ? focused$.pipe(
        filter(Boolean),
        switchMap(() => signal$),
      )
    : signal$;
};

/** Base class of a discovery page's rows. Each subclass fetches and renders one kind of content. */
export abstract class DiscoveryContentProviderBase {
  /** The key in words, for the log. */
  readonly name: string;
  readonly discoveryService: ServiceFactory['discoveryService'];
  readonly refreshSignal$: Observable<unknown>;
  /** For rows that are available before they have loaded: emits false if they turn out to be empty. */
  readonly hasContent$: Observable<boolean> = of(true);
  /** True if the first request has failed, until one succeeds or is refused: the row may have content after all. */
  readonly hasFailed$ = new BehaviorSubject(false);
  /** The requests that have only failed so far. There can be two, because some rows consist of two lists. */
  private readonly failing = new Set<() => unknown>();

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

  /** Emits whether to show the row. */
  abstract available$(): Observable<boolean>;
  abstract renderContent(): ReactNode;
  abstract renderContentLoader(props: ContentLoaderProps): ReactNode;

  hasMoreContents() {
    return true;
  }
  navigateToMoreContentsPage(): void {
    throw new Error('Method not implemented.');
  }

  private untilAnswered<T>(fetch: () => Promise<T>) {
    let isAnswered = false;
    return pipe(
      untilAnswered(fetch),
      tap((result) => {
        isAnswered ||= result !== undefined;
        if (isAnswered) this.failing.delete(fetch);
        else this.failing.add(fetch);
        this.hasFailed$.next(this.failing.size > 0);
      }),
    );
  }

  /**
   * Emits what `fetch` returns at each refresh. If it fails, emits the previous list again, or an empty one, and tries
   * again later.
   */
  protected refreshed<T>(fetch: () => Promise<T[]>): Observable<T[]> {
    const request = nullIfRefused(fetch);
    return this.refreshSignal$.pipe(
      switchMap(() =>
        this.observableWithAutoRetryAndErrorSilenced<T[] | null | undefined>(request, undefined),
      ),
      this.untilAnswered(request),
      scan((before: T[], fresh) => fresh ?? before, []),
    );
  }

  /** Like `refreshed`, but without duplicates, and all subscribers share one request. */
  protected refreshedList<T extends { id: string }>(fetch: () => Promise<T[]>): Observable<T[]> {
    return this.refreshed(fetch).pipe(
      map((entries) =>
        entries.filter(({ id }, place) => entries.findIndex((one) => one.id === id) === place),
      ),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /** Like `refreshed`, but without quick retries, and all subscribers share one request. */
  protected lastAnsweredList<T>(fetch: () => Promise<T[]>): Observable<T[]> {
    const request = nullIfRefused(fetch);
    return this.refreshSignal$.pipe(
      switchMap(() => request().catch(onErrorIgnore)),
      this.untilAnswered(request),
      scan((before: T[], fresh) => fresh ?? before, []),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /**
   * Fetches whenever the page gets the focus, and when the app is back online or in the foreground, until a response
   * has any entries.
   */
  protected firstPage<T>(fetch: () => Promise<T[]>): Observable<T[]> {
    const { focused$ = of(true) } = this.options;
    const request = nullIfRefused(fetch);
    return merge(focused$.pipe(filter(Boolean)), backInTouch$).pipe(
      exhaustMap(() =>
        this.observableWithAutoRetryAndErrorSilenced<T[] | null | undefined>(request, undefined),
      ),
      this.untilAnswered(request),
      map((entries) => entries ?? []),
      takeWhile((entries) => !entries.length, true),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /** Retries up to three times, then emits the fallback. */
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
