import { startOfDay } from 'date-fns/startOfDay';
import { ShowPermission } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Promotion } from '@/domain/show/Promotion';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { Store } from '@/domain/show/Store';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { clientNow, cloud, type Query, timeStampFromDate } from '@/services/cloud';
import { eventShowQuery } from './showDocuments';

/** Without a value the query stays as it is. */
const whereGiven = <Data>(query: Query<Data>, field: string, value?: string | null) =>
  value ? query.where(field, '==', value) : query;

const collection = <Data>(name: string) => cloud.firestore().collection<Data>(name);

/** Entries that the operators have picked for an event, or without `eventId` for the whole marketplace. */
const featured = <Data>(name: string, eventId?: string | null) =>
  eventId ? eventShowQuery(eventId).collection<Data>(name) : collection<Data>(name);

export const featuredShowQuery = (eventId?: string | null) =>
  featured('featuredShows', eventId).where('active', '==', true).orderBy('sortedAt', 'asc');

export const featuredStoreQuery = (eventId?: string | null) =>
  featured<{ userId: string; position: number; store: Store }>('featuredStores', eventId).orderBy(
    'position',
    'asc',
  );

const availableUpcomingShows = () =>
  collection<UpcomingShow>('upcomingShows')
    .where('available', '==', true)
    .where('startsAt', '>=', clientNow());

export const featuredUpcomingShowQuery = (eventId?: string | null) =>
  whereGiven(availableUpcomingShows().orderBy('startsAt', 'asc'), 'eventId', eventId);

const upcomingShowsFor = (permission: ShowPermission) => (eventId?: string | null) =>
  whereGiven(availableUpcomingShows().where('permission', '==', permission), 'eventId', eventId).orderBy(
    'startsAt',
    'asc',
  );
export const publicUpcomingShowQuery = upcomingShowsFor(ShowPermission.All);
export const followerUpcomingShowQuery = upcomingShowsFor(ShowPermission.Follower);

/** With `fromNow`, leaves out shows that should have begun earlier today. */
export const userUpcomingShowQuery = (uid: string, fromNow = false) => {
  const now = new Date();
  return collection<UpcomingShow>('upcomingShows')
    .where('userId', '==', uid)
    .where('available', '==', true)
    .where('startsAt', '>=', timeStampFromDate(fromNow ? now : startOfDay(now)))
    .orderBy('startsAt', 'asc');
};

/** All shows that are live or about to be, whoever may watch them. */
export const liveStreamsQuery = () =>
  collection<LiveStream>('liveStreams')
    .where('primary.status.finished', '==', false)
    .where('primary.status.aborted', '==', false);

export const userLiveStreamsQuery = (uid: string) => liveStreamsQuery().where('primary.userId', '==', uid);

const liveShowsFor = (permission: ShowPermission) => (eventId?: string | null, limit?: number | null) => {
  const shows = whereGiven(
    liveStreamsQuery().where('primary.status.initialized', '==', true).where('permission', '==', permission),
    'eventId',
    eventId,
  );
  return limit ? shows.limit(limit) : shows;
};
export const publicLiveShowQuery = liveShowsFor(ShowPermission.All);
export const followerLiveShowQuery = liveShowsFor(ShowPermission.Follower);

export const eventShows = () =>
  collection<ShowEvent>('showEvents')
    .where('active', '==', true)
    .where('isClosed', '==', false)
    .orderBy('sortedAt', 'asc');

export const promotionsQuery = () =>
  collection<Promotion>('appGlobal').where('enabled', '==', true).orderBy(cloud.documentIdPath, 'desc');

/** Codes are stored in upper case, but new users may type them in any case. */
export const storeWithPasscodeQuery = (passcode: string) =>
  collection<Store>('stores').where('sellerPasscode', '==', passcode.toUpperCase()).limit(1);

export const storesFrom = (storeIds: string[]) =>
  collection<Store>('stores').where(cloud.documentIdPath, 'in', storeIds);

export const followingProfiles = (uid: string) =>
  collection<Profile>('profiles').doc(uid).collection<{ createdAt: unknown }>('followings');
