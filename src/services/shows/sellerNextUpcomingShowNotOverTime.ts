import { combineLatest, distinctUntilChanged, map, timer } from 'rxjs';
import { ShowPermission } from '@/domain/enums/shows';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud, collectionDataWithId } from '@/services/cloud';

export const FIVE_MINUTES = 300_000;
/** How late a show may start before the seller's page stops waiting for it, in ms. */
export const UPCOMING_SHOW_OVER_TIME_LIMIT = 900_000;

export const sellerNextUpcomingShow = (uid: string) =>
  cloud
    .firestore()
    .collection<UpcomingShow>('upcomingShows')
    .where('userId', '==', uid)
    .where('available', '==', true)
    .where('startsAt', '>=', cloud.Timestamp.fromMillis(Date.now() - UPCOMING_SHOW_OVER_TIME_LIMIT))
    .orderBy('startsAt', 'asc')
    .limit(1);

/** The seller's next show. Null without one, or if that is a practice show or long overdue. */
export const sellerNextUpcomingShowNotOverTime = (uid: string, period = FIVE_MINUTES) =>
  combineLatest([collectionDataWithId(sellerNextUpcomingShow(uid)), timer(0, period)]).pipe(
    map(([[show]]) => {
      if (!show || show.permission === ShowPermission.None) return null;
      return show.startsAt.toMillis() < Date.now() - UPCOMING_SHOW_OVER_TIME_LIMIT ? null : show;
    }),
    distinctUntilChanged(),
  );
