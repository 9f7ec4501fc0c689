import { BehaviorSubject, concat, EMPTY, type Observable, of, Subject, throwError } from 'rxjs';
import { APIErrorWrapper } from '@/api/errors';
import type { RootNavigation } from '@/components/navigation/routes';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import {
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from './DiscoveryContentProviderBase';

const mockUser$ = new BehaviorSubject<string | undefined>(undefined);
jest.mock('@/services/session/currentUserId$', () => ({
  get currentUserId$() {
    return mockUser$;
  },
}));
const mockBackInTouch$ = new Subject<void>();
jest.mock('@/services/async/backInTouch$', () => ({
  get backInTouch$() {
    return mockBackInTouch$;
  },
}));

class Row extends DiscoveryContentProviderBase {
  constructor(options?: DiscoveryContentProviderOptions) {
    super('newShows', {} as ServiceFactory, {} as RootNavigation, options);
  }
  available$ = () => EMPTY;
  renderContent = () => null;
  renderContentLoader = () => null;
  override firstPage<T>(fetch: () => Promise<T[]>) {
    return super.firstPage(fetch);
  }
  override refreshed<T>(fetch: () => Promise<T[]>) {
    return super.refreshed(fetch);
  }
  override lastAnsweredList<T>(fetch: () => Promise<T[]>) {
    return super.lastAnsweredList(fetch);
  }
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const MINUTES = 60_000;

test('a row refreshes when its page is focused, every five minutes from then on, and when the connection returns', () => {
  const focused$ = new BehaviorSubject(false);
  let refreshes = 0;
  const refreshesAfter = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    return refreshes;
  };
  const watching = new Row({ refreshInterval: 5 * MINUTES, focused$ }).refreshSignal$.subscribe(
    () => refreshes++,
  );
  expect(refreshesAfter(9 * MINUTES)).toBe(0);
  focused$.next(true);
  expect(refreshesAfter(2 * MINUTES)).toBe(1);
  mockUser$.next('ann');
  expect(refreshesAfter(2 * MINUTES)).toBe(1);
  focused$.next(false);
  expect(refreshesAfter(6 * MINUTES)).toBe(3);
  focused$.next(true);
  expect(refreshesAfter(4 * MINUTES)).toBe(4);
  expect(refreshesAfter(1 * MINUTES)).toBe(5);
  mockBackInTouch$.next();
  expect(refreshesAfter(0)).toBe(6);
  watching.unsubscribe();
});

test.each([{}, { refreshInterval: 0 }])('a row with %j never refreshes', (options) => {
  const [next, complete] = [jest.fn(), jest.fn()];
  new Row(options).refreshSignal$.subscribe({ next, complete });
  expect(next).not.toHaveBeenCalled();
  expect(complete).toHaveBeenCalled();
});

test('an empty first page is requested again when the connection returns, until it has items or loses its subscriber', async () => {
  const answers = [[], [], ['mug']];
  const fetch = jest.fn(async () => answers.shift() ?? []);
  const page$ = new Row().firstPage(fetch);
  const takeBreak = () => {
    mockBackInTouch$.next();
    return jest.advanceTimersByTimeAsync(0);
  };
  const following = page$.subscribe();
  await takeBreak();
  following.unsubscribe();
  await takeBreak();
  expect(fetch).toHaveBeenCalledTimes(1);

  const heard: string[][] = [];
  page$.subscribe((page) => heard.push(page));
  await takeBreak();
  await takeBreak();
  await takeBreak();
  page$.subscribe((page) => heard.push(page));
  expect(heard).toEqual([[], ['mug'], ['mug']]);
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('a request that keeps failing is sent four times, then the row uses its fallback value', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const fetch = jest.fn(async (): Promise<string[]> => {
    throw new Error('no network');
  });
  const heard: string[][] = [];
  new Row().observableWithAutoRetryAndErrorSilenced(fetch, []).subscribe((shows) => heard.push(shows));
  const calls: number[] = [];
  for (const wait of [0, 999, 1, 1999, 1, 2999, 1, 60_000]) {
    await jest.advanceTimersByTimeAsync(wait);
    calls.push(fetch.mock.calls.length);
  }
  expect(calls).toEqual([1, 1, 2, 2, 3, 3, 4, 4]);
  expect(heard).toEqual([[]]);
  expect(log.mock.calls).toEqual([[expect.stringContaining('error fetch new shows: no network')]]);
});

test('a stream that emits a value before each failure is still retried only three times', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let subscriptions = 0;
  const source$: Observable<number> = concat(
    of(1),
    throwError(() => {
      subscriptions++;
      return undefined;
    }),
  );
  const heard: number[] = [];
  new Row()
    .observableWrappedWithAutoRetryAndErrorSilenced(source$, 0)
    .subscribe((value) => heard.push(value));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(subscriptions).toBe(4);
  expect(heard).toEqual([1, 1, 1, 1, 0]);
});

describe.each(['refreshed', 'lastAnsweredList', 'firstPage'] as const)('a row that loads by `%s`', (load) => {
  test.each([
    ['within a minute after the server has recovered', MINUTES],
    ['at once when the connection returns', 0],
  ])('appears %s', async (_when, wait) => {
    jest.spyOn(console, 'error').mockImplementation();
    let isDown = true;
    const fetch = async () => {
      if (isDown) throw new Error('Internal server error');
      return ['mug'];
    };
    const heard: string[][] = [];
    new Row({ refreshInterval: 5 * MINUTES })[load](fetch).subscribe((shows) => heard.push(shows));
    await jest.advanceTimersByTimeAsync(MINUTES);
    expect(heard.flat()).toEqual([]);
    isDown = false;
    if (!wait) mockBackInTouch$.next();
    await jest.advanceTimersByTimeAsync(wait);
    expect(heard.flat()).toEqual(['mug']);
  });

  test('counts as empty, not as failed, as soon as the server refuses it', async () => {
    const fetch = jest.fn(async (): Promise<string[]> => {
      throw new APIErrorWrapper('NOT_FOUND', 'There is no such event');
    });
    const row = new Row({ refreshInterval: 5 * MINUTES });
    const heard: string[][] = [];
    row[load](fetch).subscribe((shows) => heard.push(shows));
    await jest.advanceTimersByTimeAsync(4 * MINUTES);
    expect([heard, row.hasFailed$.value]).toEqual([[[]], false]);
    expect(fetch).toHaveBeenCalledTimes(1);
  });
});

test('a row that consists of two lists counts as failed until both have been answered', async () => {
  const row = new Row({ refreshInterval: 5 * MINUTES });
  let isDown = true;
  const fetchLive = async () => {
    if (isDown) throw new Error('Internal server error');
    return [];
  };
  for (const fetch of [fetchLive, async () => []]) row.lastAnsweredList(fetch).subscribe();
  await jest.advanceTimersByTimeAsync(0);
  expect(row.hasFailed$.value).toBe(true);
  isDown = false;
  await jest.advanceTimersByTimeAsync(MINUTES);
  expect(row.hasFailed$.value).toBe(false);
});
