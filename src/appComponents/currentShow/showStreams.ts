import { map } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { docDataWithId } from '@/services/cloud';
import { liveStreamDoc, promotionDoc, upcomingShowDoc } from '@/services/shows/showDocuments';
import { showEvent$ } from '@/services/shows/showEvent$';

export const fromLiveShow$ = (id: string) =>
  docDataWithId(liveStreamDoc(id)).pipe(map((liveStream) => CurrentShow.LiveShow.create(liveStream)));

export const fromReplay$ = (id: string) =>
  docDataWithId(liveStreamDoc(id)).pipe(map((liveStream) => CurrentShow.Replay.create(liveStream)));

/** Emits the upcoming show even once it is live; `upcomingShowToLiveStream` switches to the live show. */
export const fromUpcomingShow$ = (id: string) =>
  docDataWithId(upcomingShowDoc(id)).pipe(map((show) => CurrentShow.UpcomingShow.create(show)));

export const fromEvent$ = (id: string) =>
  showEvent$(id).pipe(map((event) => CurrentShow.Event.create(event)));

export const fromPromotion$ = (id: string) =>
  docDataWithId(promotionDoc(id)).pipe(map((promotion) => CurrentShow.Promotion.create(promotion)));
