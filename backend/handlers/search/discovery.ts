import { isGated } from '@backend/handlers/shows/admissions';
import type { Account, Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import type {
  DiscoveryLiveStream,
  DiscoveryPromotion,
  DiscoveryUpcomingShow,
  PickedStore,
} from '@/api/models/discovery';
import type { LiveStreamItem, UpcomingShowItem } from '@/api/models/records';
import { isNotNull } from '@/domain/basics/isNotNull';
import { type Fields, readField } from '@/wire/documents';
import { Timestamp } from '@/wire/values';
import { pageOf } from './search';

/** The viewer, and the part of the marketplace that they browse: a category, an event or everything. */
export interface Look {
  documents: Documents;
  me: Account | null;
  categoryRowId?: string | null;
  eventId?: string | null;
}

/**
 * Whether the viewer can see a show. Hides shows for followers from other users, practice shows from everybody, and all
 * shows of a seller whom the viewer has blocked.
 */
const isOpenTo = ({ documents, me }: Look, host: string, { permission }: Fields) => {
  const hasOf = (list: string) => me !== null && documents.has(`profiles/${me.uid}/${list}/${host}`);
  if (hasOf('blocked')) return false;
  return permission === 'all' || (permission === 'follower' && (me?.uid === host || hasOf('followings')));
};

/** Returns a filter that finds shows by their own categories and by their seller's. */
const categoryFilter = ({ documents, categoryRowId }: Look) => {
  if (!categoryRowId) return () => true;
  const { categoryIds } = documents.get(`categoryDiscoveryRows/${categoryRowId}`) ?? {};
  const owners = documents
    .list('categorizedResources', { where: [['categoryId', 'in', categoryIds ?? []]] })
    .flatMap(({ data }) => [data.liveStreamId, data.upcomingShowId, data.storeId]);
  const found = new Set(owners);
  return (id: string, host: string) => found.has(id) || found.has(host);
};

/** Returns a filter for sellers: those in the category whom the viewer hasn't blocked. */
export const sellerFilter = (look: Look) => {
  const isInCategory = categoryFilter(look);
  return (id: string) => isInCategory(id, id) && isOpenTo(look, id, { permission: 'all' });
};

/** Lists the live shows, those with the most viewers first. */
export const liveShows = (look: Look): DiscoveryLiveStream[] => {
  const { documents, eventId } = look;
  const isInCategory = categoryFilter(look);
  const audience = (id: string) => Number(documents.get(`publicLiveStreamStates/${id}`)?.activeViewer ?? 0);
  return documents
    .list('liveStreams', {
      where: [
        ['primary.status.initialized', '==', true],
        ['primary.status.finished', '==', false],
        ['primary.status.aborted', '==', false],
      ],
    })
    .filter(({ id, data }) => {
      const host = String(readField(data, 'primary.userId'));
      // An event's live shows are listed only in the event, unless `visibilityOfEventShowOnDiscovery` is set.
      const isInPlace = eventId
        ? data.eventId === eventId
        : !data.eventId || data.visibilityOfEventShowOnDiscovery === true;
      return isInPlace && isOpenTo(look, host, data) && isInCategory(id, host);
    })
    .sort((a, b) => audience(b.id) - audience(a.id))
    .map(({ id, data }) => ({
      type: 'liveStream',
      liveStreamId: id,
      liveStream: { id, ...data } as LiveStreamItem,
    }));
};

/** Lists the upcoming shows, the next one first. Those that have started already are among the live shows. */
export const upcomingShows = (look: Look): DiscoveryUpcomingShow[] => {
  const isInCategory = categoryFilter(look);
  return look.documents
    .list('upcomingShows', {
      where: [
        ['available', '==', true],
        ['startsAt', '>=', Timestamp.now()],
      ],
      order: [['startsAt', 'asc']],
    })
    .filter(({ id, data }) => {
      const host = String(data.userId);
      const isInPlace = !look.eventId || data.eventId === look.eventId;
      return isInPlace && !data.liveStreamId && isOpenTo(look, host, data) && isInCategory(id, host);
    })
    .map(({ id, data }) => ({
      type: 'upcomingShow',
      upcomingShowId: id,
      upcomingShow: { id, ...data } as UpcomingShowItem,
    }));
};

/** Moves gated shows to the end: the first show of a row plays automatically, which a gated one can't. */
const gatedLast = <OnAir extends { liveStream: object }, Other>(onAir: OnAir[], others: Other[]) => [
  ...onAir.filter(({ liveStream }) => !isGated(liveStream)),
  ...others,
  ...onAir.filter(({ liveStream }) => isGated(liveStream)),
];

const promotions = ({ documents }: Look): DiscoveryPromotion[] =>
  documents
    .list('appGlobal', { where: [['enabled', '==', true]] })
    .map(({ id, data }) => ({ type: 'promotionPage', promotionPageId: id, promotionPage: data }));

/** The stores that the operators feature, each with its current live show. */
const pickedStores = (look: Look, limit = Number.POSITIVE_INFINITY): PickedStore[] => {
  const { documents, eventId } = look;
  const onAir = new Map(
    liveShows({ ...look, categoryRowId: null }).map((show) => [show.liveStream.primary.userId, show]),
  );
  return documents
    .list(eventId ? `showEvents/${eventId}/featuredStores` : 'featuredStores', {
      order: [['position', 'asc']],
    })
    .map(({ data }) => String(data.userId))
    .filter(sellerFilter(look))
    .map((id) => {
      const { liveStream, liveStreamId } = onAir.get(id) ?? {};
      const store = documents.get(`stores/${id}`) as Pick<PickedStore, 'profile'> | undefined;
      return store && { ...store, id, liveStream, liveStreamId };
    })
    .filter(isNotNull)
    .slice(0, limit);
};

/** Lists one show for each seller, live shows first. */
const sellersWithShows = (look: Look) => {
  const seen = new Set<string>();
  return [
    ...liveShows(look).map(({ type, liveStreamId, liveStream }) => ({
      type,
      liveStreamId,
      sellerId: liveStream.primary.userId,
    })),
    ...upcomingShows(look).map(({ type, upcomingShowId, upcomingShow }) => ({
      type,
      upcomingShowId,
      sellerId: String(upcomingShow.userId),
    })),
  ].filter(({ sellerId }) => !seen.has(sellerId) && seen.add(sellerId));
};

const featuredEvents = (documents: Documents) => {
  const now = Timestamp.now();
  const hasBegun = (time: unknown) => time instanceof Timestamp && time.toMillis() <= now.toMillis();
  return documents
    .list('showEvents', {
      where: [
        ['active', '==', true],
        ['isClosed', '==', false],
      ],
      order: [['sortedAt', 'asc']],
    })
    .filter(({ data }) => !hasBegun(data.endedBefore))
    .map(({ id, data }) => ({ id, event: { id, ...data }, isLive: hasBegun(data.startedAfter) }));
};

const categoryRows = (documents: Documents) =>
  documents
    .list('categoryDiscoveryRows', { where: [['enabled', '==', true]], order: [['sort', 'asc']] })
    .map(({ id, data }) => ({
      categoryRowId: id,
      title: String(data.title),
      urlCode: String(data.urlCode ?? ''),
    }));

export const discoveryHandlers: Handlers = {
  discoveryApiControllerGetCategoryRows: ({ market }) => ({ data: categoryRows(market.documents) }),
  discoveryApiControllerGetTopCategoryRows: ({ market }) => ({ topRows: categoryRows(market.documents) }),

  discoveryApiControllerGetDiscoveryRowShows: ({ params, me, market: { documents } }) => {
    const look = { documents, me, ...params };
    const isWholeMarket = !params.categoryRowId && !params.eventId;
    return {
      data: gatedLast(liveShows(look), [...(isWholeMarket ? promotions(look) : []), ...upcomingShows(look)]),
    };
  },
  discoveryApiControllerGetLiveShows: ({ params, me, market: { documents } }) => ({
    data: liveShows({ documents, me, ...params }),
  }),
  discoveryApiControllerGetLiveShowsByEventId: ({ params, me, market: { documents } }) => ({
    data: liveShows({ documents, me, ...params }),
  }),

  discoveryApiControllerOurPicksForYou: ({ params: { limit, ...place }, me, market: { documents } }) => ({
    data: pickedStores({ documents, me, ...place }, limit ? Number(limit) : undefined),
  }),
  discoveryApiControllerShowPageProducts: ({ params, me, market: { documents } }) =>
    pageOf(sellersWithShows({ documents, me, eventId: params.eventId }), params),
  discoveryApiControllerGetDiscoveryFeaturedEvents: ({ market }) => ({
    data: featuredEvents(market.documents),
  }),

  discoveryApiControllerGetCategoryRowLiveStreams: ({ params, me, market: { documents } }) => ({
    liveStreams: liveShows({ documents, me, categoryRowId: params.categoryDiscoveryRowId }),
  }),
  discoveryApiControllerGetCategoryRowUpcomingShows: ({ params, me, market: { documents } }) => ({
    upcomingShows: upcomingShows({ documents, me, categoryRowId: params.categoryDiscoveryRowId }),
  }),
};
