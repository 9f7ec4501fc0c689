import {
  type BehaviorSubject,
  combineLatest,
  defaultIfEmpty,
  defer,
  filter,
  map,
  type Observable,
  of,
  type Subject,
  shareReplay,
  startWith,
  switchMap,
  tap,
} from 'rxjs';
import { isPublishedClip } from '@/appComponents/floatingPreview/isPublishedClip';
import type { UserPublicFeatures } from '@/appComponents/publicFeatures/kDefaultUserPublicFeatures';
import { type AnyShow, videoClipToAnyShow, videoReviewToAnyShow } from '@/domain/show/AnyShow';
import { latestResult$ } from '@/services/async/latestResult$';
import { messageItemToMessage } from '@/services/converters/messageItemToMessage';
import { clipsOfPage } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getClipsBySellerId } from '@/services/videos/clipsApi';
import { queryOrderVideos } from '@/services/videos/queryOrderVideos';
import { publicReviews } from './publicReviews';
import { type ReplaySearch, searchSellerReplays } from './searchSellerReplays';
import { endOnFailure, sellerLiveShows$, sellerUpcomingShows$ } from './sellerShowSources';

const MOST_CLIPS = 20;
const MOST_REVIEWS = 10;
const MOST_REPLAYS = 20;

/** Sorts by time, newest first. */
export const sortShows = (items: AnyShow[]) =>
  [...items].sort((a, b) => b.timestamp.getTime() - a.timestamp.getTime());

const latestClips = async (sellerId: string): Promise<AnyShow[]> => {
  const { items } = await getClipsBySellerId(sellerId, undefined, MOST_CLIPS);
  return clipsOfPage(items).filter(isPublishedClip).map(videoClipToAnyShow);
};

type SearchService = Parameters<typeof queryOrderVideos>[0] & ReplaySearch;

const latestReviews = async (searchService: SearchService, sellerId: string): Promise<AnyShow[]> => {
  const { data } = await queryOrderVideos(
    searchService,
    publicReviews(sellerId, 'toSeller'),
    1,
    MOST_REVIEWS,
  );
  return data.rows.map(messageItemToMessage).map(videoReviewToAnyShow);
};

const latestReplays = async (searchService: SearchService, userId: string): Promise<AnyShow[]> =>
  (await searchSellerReplays(searchService, { userId, pageNo: 1, pageSize: MOST_REPLAYS })).replays;

/** Emits undefined until the source has emitted. A source that fails counts as empty. */
const awaited = (source$: Observable<AnyShow[]>) =>
  source$.pipe(defaultIfEmpty<AnyShow[], AnyShow[]>([]), startWith(undefined));

/**
 * A seller's live shows, upcoming shows and recorded videos. Each value of `restart$` reloads them, except clips and
 * reviews, which are fetched only once. `merged$` emits with each new list.
 */
export const feeds$ = (
  searchService: SearchService,
  features$: BehaviorSubject<UserPublicFeatures>,
  sellerId: string,
  restart$: Observable<number>,
  merged$: Subject<void>,
): Observable<AnyShow[]> => {
  const clips$ = defer(() => latestClips(sellerId)).pipe(endOnFailure, shareReplay(1));
  const reviews$ = defer(() => latestReviews(searchService, sellerId)).pipe(endOnFailure, shareReplay(1));
  const replays$ = features$.pipe(
    switchMap(({ preferReplaysHiddenInApp }) =>
      preferReplaysHiddenInApp ? of([]) : latestResult$(() => latestReplays(searchService, sellerId)),
    ),
    map((replays) => replays ?? []),
  );
  const sources = [sellerLiveShows$(sellerId), sellerUpcomingShows$(sellerId), clips$, reviews$, replays$];
  return restart$.pipe(
    switchMap(() => combineLatest(sources.map(awaited))),
    // Emit no empty list while a source is still loading: the page would say that there is nothing.
    filter((lists) => lists.every((list) => list) || lists.some((list) => list?.length)),
    map(([live = [], upcoming = [], ...recorded]) => [
      ...live,
      ...upcoming,
      ...sortShows(recorded.flatMap((list = []) => list)),
    ]),
    tap(() => merged$.next()),
  );
};
