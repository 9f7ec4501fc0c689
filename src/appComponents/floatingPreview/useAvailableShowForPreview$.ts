import { use, useMemo } from 'react';
import { catchError, combineLatest, defer, map, type Observable, of, switchMap } from 'rxjs';
import { PublicFeaturesContext } from '@/appComponents/publicFeatures/PublicFeaturesContext';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import { apiServerLiveStreamToLiveStream } from '@/services/converters/shows';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { sellerLatestUpcomingShows$ } from '@/services/shows/sellerLatestUpcomingShows$';
import { sellerPublicActiveLiveShow$ } from '@/services/shows/sellerPublicActiveLiveShow$';
import { canPreview$ } from '@/services/video/onAir$';
import { clipsOfPage } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getClipsBySellerId } from '@/services/videos/clipsApi';
import {
  type AvailableShow,
  availableShowFromLiveShow,
  availableShowFromReplay,
  availableShowFromSeller,
  availableShowFromUpcomingShow,
  availableShowFromVideoClip,
} from './AvailableShow';
import { isPublishedClip } from './isPublishedClip';

/** In order of preference: the first kind that the seller has is previewed. */
const kinds = ['storeReel', 'liveShow', 'upcomingShow', 'replay', 'videoClip'] as const;
export type PreviewKind = (typeof kinds)[number];

type Candidate$ = Observable<AvailableShow | undefined>;

/** Treats a failed request as an empty result, so that the other kinds are still considered. */
const unlessItFails = (what: string, candidate$: Candidate$): Candidate$ =>
  candidate$.pipe(
    catchError((failure: unknown) => {
      // biome-ignore lint/suspicious/noConsole: a missing preview needs no error report
      console.error(what, failure);
      return of(undefined);
    }),
  );

/**
 * The show or video to preview for a seller; undefined if there is none. Emits again, for example when a live show
 * begins or ends.
 */
export const useAvailableShowForPreview$ = (
  userId: string,
  currentSeller: CurrentShowOf<'seller'> | undefined,
  { types = kinds }: { types?: readonly PreviewKind[] } = {},
): Candidate$ => {
  const { features$ } = use(PublicFeaturesContext);
  const { searchService } = useServiceFactory();
  return useMemo(() => {
    const latestReplay = async () => {
      const { data } = await searchService.searchApiControllerSearchReplayLiveStreams({
        pageNo: 1,
        pageSize: 1,
        sortBy: 'createdAt',
        userId,
      });
      const [row] = data.rows;
      return row && availableShowFromReplay(apiServerLiveStreamToLiveStream(row));
    };
    const latestClip = async () => {
      const { items } = await getClipsBySellerId(userId, undefined, 1);
      const clip = clipsOfPage(items).find(isPublishedClip);
      return clip && availableShowFromVideoClip(clip);
    };
    const candidates: Record<PreviewKind, () => Candidate$> = {
      storeReel: () =>
        features$.pipe(
          map(({ storeReelPopupOnProfile }) =>
            currentSeller?.store.evergreenVideo?.videoURL && storeReelPopupOnProfile !== false
              ? availableShowFromSeller(currentSeller)
              : undefined,
          ),
        ),
      liveShow: () =>
        sellerPublicActiveLiveShow$(userId).pipe(
          // A gated show would ask visitors of the profile for a token or a membership.
          switchMap((stream) =>
            stream && !stream.isNftGated && !stream.isPatreonGated
              ? canPreview$(stream.id).pipe(
                  map((canPreview) => (canPreview ? availableShowFromLiveShow(stream) : undefined)),
                )
              : of(undefined),
          ),
        ),
      upcomingShow: () =>
        sellerLatestUpcomingShows$(userId, 1).pipe(
          map(([show]) => show && availableShowFromUpcomingShow(show)),
        ),
      replay: () =>
        features$.pipe(
          switchMap(({ preferReplaysHiddenInApp, storeReplayPopupOnProfile }) =>
            preferReplaysHiddenInApp || storeReplayPopupOnProfile === false
              ? of(undefined)
              : unlessItFails(`error get latest replay of seller ${userId}`, defer(latestReplay)),
          ),
        ),
      videoClip: () => unlessItFails(`error get latest video clip of seller ${userId}`, defer(latestClip)),
    };
    return combineLatest(
      kinds.map((kind) => (types.includes(kind) ? candidates[kind]() : of(undefined))),
    ).pipe(
      map((found) => found.find(Boolean)),
      catchError((failure: unknown) => {
        captureException(failure);
        return of(undefined);
      }),
    );
  }, [userId, currentSeller, types, features$, searchService]);
};
