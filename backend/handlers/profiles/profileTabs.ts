import { pageOf } from '@backend/handlers/search/search';
import { publicReviews } from '@backend/handlers/videos/videoMessageSearch';
import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { ShowPermission } from '@/api/enums/permissions';
import type { ShowSort } from '@/api/enums/sorting';
import type { LiveStreamItem } from '@/api/models/records';
import { isNotNull } from '@/domain/basics/isNotNull';
import { type Fields, readField } from '@/wire/documents';
import { Timestamp } from '@/wire/values';
import { profileCopy } from './profileCopy';

/** Recordings that everybody may watch, and those that are the reader's own. */
const replays = (
  documents: Documents,
  me: Account | null,
  { userId, sortBy }: { userId?: string | null; sortBy?: ShowSort | null },
) =>
  documents
    .list('liveStreams', {
      where: [
        ['primary.status.finished', '==', true],
        ['masterPlaylist', '>', ''],
      ],
      order: [[sortBy ?? 'createdAt', 'desc']],
    })
    .filter(({ data }) => {
      const host = readField(data, 'primary.userId');
      return (!userId || host === userId) && (data.permission === ShowPermission.All || host === me?.uid);
    });

export const profileTabHandlers: Handlers = {
  storeApiControllerGetTabStats: ({ params: { sellerId }, me, market: { documents } }) => {
    if (!documents.has(`stores/${sellerId}`)) refuse('NOT_FOUND', 'There is no such store.');
    const live = documents.list('liveStreams', {
      where: [
        ['primary.userId', '==', sellerId],
        ['primary.status.initialized', '==', true],
        ['primary.status.finished', '==', false],
        ['primary.status.aborted', '==', false],
      ],
    });
    const upcoming = documents.list('upcomingShows', {
      where: [
        ['userId', '==', sellerId],
        ['available', '==', true],
        ['startsAt', '>=', Timestamp.now()],
      ],
      order: [['startsAt', 'asc']],
    });
    const isShown = ({ data }: { data: Fields }) =>
      data.permission !== ShowPermission.NoOne || me?.uid === sellerId;
    const clips = documents.list('clips', {
      where: [
        ['sellerId', '==', sellerId],
        ['metaData.status', '==', 'processed'],
        ['metaData.isPrivate', '==', false],
      ],
    });
    return {
      hasStorefrontListings: documents.list(`stores/${sellerId}/publicListings`).length > 0,
      hasClips: clips.length > 0,
      hasReviews: publicReviews({ documents, me }, ['userIdTo', '==', sellerId]).length > 0,
      hasLiveShows: live.some(isShown),
      hasUpcomingShows: upcoming.some(isShown),
      hasLiveRecordings: replays(documents, me, { userId: sellerId }).length > 0,
    };
  },

  searchApiControllerSearchReplayLiveStreams: ({ params, me, market: { documents } }) =>
    pageOf(
      replays(documents, me, params).map(({ id, data }) => ({ ...data, id }) as LiveStreamItem),
      params,
    ),

  /** Sorted by the buyer's latest order in each store, newest first. */
  searchApiControllerSearchPurchasedStores: ({ params: { userId, size }, market: { documents } }) => {
    const orders = documents.list('orders', {
      where: [['buyerId', '==', userId]],
      order: [['createdAt', 'desc']],
    });
    const stores = [...new Set(orders.map(({ data }) => String(data.sellerId)))]
      .map((id) => (documents.has(`stores/${id}`) ? profileCopy(documents, id) : null))
      .filter(isNotNull);
    return {
      rows: stores
        .slice(0, size ?? undefined)
        .map(({ id, storeFrontName, avatar }) => ({ id, storeFrontName, avatar })),
    };
  },
};
