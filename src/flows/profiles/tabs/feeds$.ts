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
import { latestAnswer$ } from '@/services/async/latestAnswer$';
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

/** The latest first. */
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

/** Undefined until the source has answered; a source that fails has nothing. */
const awaited = (source$: Observable<AnyShow[]>) =>
  source$.pipe(defaultIfEmpty<AnyShow[], AnyShow[]>([]), startWith(undefined));

/**
 * All that a seller has on air, ahead and on record. A new value of `restart$` begins anew;
 * clips and reviews are asked for once. `merged$` tells of each list.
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
      preferReplaysHiddenInApp ? of([]) : latestAnswer$(() => latestReplays(searchService, sellerId)),
    ),
    map((replays) => replays ?? []),
  );
  const sources = [sellerLiveShows$(sellerId), sellerUpcomingShows$(sellerId), clips$, reviews$, replays$];
  return restart$.pipe(
    switchMap(() => combineLatest(sources.map(awaited))),
    // Nobody shall read that there is nothing while something may still come.
    filter((lists) => lists.every((list) => list) || lists.some((list) => list?.length)),
    map(([live = [], upcoming = [], ...recorded]) => [
      ...live,
      ...upcoming,
      ...sortShows(recorded.flatMap((list = []) => list)),
    ]),
    tap(() => merged$.next()),
  );
};
