import { useEffect, useMemo, useRef, useState } from 'react';
import {
  BehaviorSubject,
  delay,
  distinctUntilChanged,
  filter,
  firstValueFrom,
  map,
  Subject,
  skip,
  switchMap,
} from 'rxjs';
import { myBlockedUsers$ } from '@/appComponents/commonActions/myBlockedUsers$';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { isNotNull } from '@/domain/basics/isNotNull';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { feedItemToAnyVideo } from './feedItemToAnyVideo';

const PAGE_SIZE = 10;

const debug = makeDebug('feeds', isDebugEnabled('videoFeeds'));

/** Stored, so that signed-out visitors continue where they left off, even after a restart. */
const visitorSession$ = AppStorage.behaviorSubject$<string>(Key.AnonymousVideoFeedsSessionId);
const storedSession = () => firstValueFrom(visitorSession$.pipe(filter((stored) => stored !== undefined)));

const useFeedPages = () => {
  const { homeFeedService } = useServiceFactory();
  const isAnonymous = useIsCurrentUserAnonymous();
  const sessionId = useRef<string>(undefined);
  const loadCount = useRef(0);

  const pagination = useAsyncPaginationWithCursor<AnyVideo>(
    async ({ nextKey: cursor }) => {
      try {
        if (isAnonymous) sessionId.current ??= (await storedSession()) || undefined;
        const response = await homeFeedService.homeFeedApiControllerGetHomeFeeds({
          sessionId: sessionId.current,
          pageSize: PAGE_SIZE,
          cursor,
        });
        loadCount.current += 1;
        if (response.sessionId !== sessionId.current) {
          sessionId.current = response.sessionId;
          if (isAnonymous) visitorSession$.next(response.sessionId);
        }
        const load = `${loadCount.current}-${response.sessionId}`;
        const videos = response.feeds.map(feedItemToAnyVideo).filter(isNotNull);
        // The server may send a video twice, but keys must be unique.
        return {
          data: videos.map((video) => ({ ...video, key: `${load}-${video.key}` })),
          nextKey: response.nextCursor,
        };
      } catch (failure) {
        debug.error('Failed to load video feeds: ', failure);
        throw failure;
      }
    },
    { keepDataBeforeRefresh: true },
  );
  const forgetSession = () => {
    if (!isAnonymous) sessionId.current = undefined;
  };
  const reportVisit = async ({ key, type, extra }: AnyVideo) => {
    if (!extra) return;
    await homeFeedService.homeFeedApiControllerAddVisitedFeed({
      addVisitedFeedRequest: { ...extra, sessionId: sessionId.current },
    });
    debug('visited %s %s', key, type);
  };
  return { pagination, forgetSession, reportVisit };
};

/** The home feed: its videos, the index of the current one, and how many have been viewed. */
export const useVideoFeeds = () => {
  const { pagination, forgetSession, reportVisit } = useFeedPages();
  const [feedsKey, setFeedsKey] = useState(1);
  const [videoViewCount, setVideoViewCount] = useState(0);
  const { data } = pagination;
  const listKey = data[0]?.key;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a refreshed list starts at 0 in its very first render
  const currentIndex$ = useMemo(() => new BehaviorSubject(0), [listKey]);
  const indexUpdated$ = useStableRef(() => new Subject<number>());
  const [currentIndex] = useBehaviorSubject(currentIndex$);

  const refresh = usePersistFn(() => {
    forgetSession();
    return pagination.refresh();
  });

  const currentVideo = data[currentIndex];
  const visit = usePersistFn(() => {
    if (!currentVideo) return;
    setVideoViewCount((count) => count + 1);
    reportVisit(currentVideo).catch(onErrorIgnore);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts each time that a video becomes the current one
  useEffect(visit, [visit, currentVideo?.key]);

  useEffect(() => {
    const blocking = myBlockedUsers$
      .pipe(
        map((users) =>
          users
            .map(({ id }) => id)
            .sort()
            .join(),
        ),
        distinctUntilChanged(),
        skip(1),
        switchMap(refresh),
        delay(10),
      )
      .subscribe({ next: () => setFeedsKey((key) => key + 1), error: onErrorIgnore });
    return () => blocking.unsubscribe();
  }, [refresh]);

  return {
    /** React key of the feed, which remounts after the user has blocked or unblocked somebody. */
    feedsKey,
    /** React key of the pager. It remounts on a refresh: scrolling back would count the videos on the way as viewed. */
    listKey,
    pagination: { ...pagination, refresh },
    videoViewCount,
    currentIndex$,
    indexUpdated$,
    /** `onPrev` and `onNext` are missing if there is no such video. */
    onPrev: currentIndex > 0 ? () => indexUpdated$.next(currentIndex - 1) : undefined,
    onNext: currentIndex < data.length - 1 ? () => indexUpdated$.next(currentIndex + 1) : undefined,
  };
};
