import { isGated } from '@backend/handlers/shows/admissions';
import type { Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import type {
  BannerProduct,
  DiscoveryLiveStream,
  DiscoveryUpcomingShow,
  NewStore,
} from '@/api/models/discovery';
import type { StoreListingItem } from '@/api/models/records';
import { type Look, liveShows, sellerFilter, upcomingShows } from './discovery';

type Show = DiscoveryLiveStream | DiscoveryUpcomingShow;

const NEW_STORES_PER_PAGE = 20;

const showsOf = (look: Look): Show[] => [...liveShows(look), ...upcomingShows(look)];
const idOf = (show: Show) => (show.type === 'liveStream' ? show.liveStreamId : show.upcomingShowId);
const isForEverybody = (show: Show) =>
  show.type === 'liveStream'
    ? show.liveStream.permission === 'all' && !isGated(show.liveStream)
    : show.upcomingShow.permission === 'all';

/** Lists an event's own shows and those picked by its operators. Open shows come first, as the first one autoplays. */
const featuredShows = (look: Look) => {
  const { documents, eventId } = look;
  const inMarket = showsOf({ ...look, eventId: null });
  const picked = documents
    .list(eventId ? `showEvents/${eventId}/featuredShows` : 'featuredShows', {
      where: [['active', '==', true]],
      order: [['sortedAt', 'asc']],
    })
    .flatMap(({ data }) =>
      inMarket.filter((show) => idOf(show) === (data.liveStreamId ?? data.upcomingShowId)),
    );
  const shows = [...new Map([...showsOf(look), ...picked].map((show) => [idOf(show), show])).values()];
  return [...shows.filter(isForEverybody), ...shows.filter((show) => !isForEverybody(show))];
};

const isOnOffer = ({ status }: StoreListingItem) => (status ?? 'active') === 'active';
const listingsOnOffer = (documents: Documents, collection: string) =>
  documents
    .list(collection)
    .map(({ id, data }): StoreListingItem => ({ ...data, id }))
    .filter(isOnOffer);

/** Lists a show's products; for an upcoming show, those on its store's storefront. */
const productsOf = (documents: Documents, show: Show): BannerProduct[] => {
  const [place, storeId, shelf] =
    show.type === 'liveStream'
      ? [
          { type: show.type, liveStreamId: show.liveStreamId },
          show.liveStream.primary.userId,
          `liveStreams/${show.liveStreamId}/listings`,
        ]
      : [
          { type: show.type, upcomingShowId: show.upcomingShowId },
          show.upcomingShow.userId,
          `stores/${show.upcomingShow.userId}/publicListings`,
        ];
  return listingsOnOffer(documents, shelf).map(({ id, ...listing }) => ({
    ...place,
    listingId: id,
    listing: { ...listing, storeId: String(storeId) },
  }));
};

export const featuredHandlers: Handlers = {
  discoveryApiControllerGetDiscoveryShows: ({ params, me, market: { documents } }) => ({
    data: featuredShows({ documents, me, ...params }),
  }),

  /** Lists each product once, with the first show that sells it. */
  discoveryApiControllerShowBannerProducts: ({ params, me, market: { documents } }) => {
    const seen = new Set<string>();
    const isNew = (key: string) => !seen.has(key) && seen.add(key);
    return {
      data: showsOf({ documents, me, ...params })
        .flatMap((show) => productsOf(documents, show))
        .filter(({ listing, listingId }) => isNew(`${listing.storeId}/${listingId}`)),
    };
  },

  /** The operators choose the listings. Their price and stock come from the stores, so they are up to date. */
  discoveryApiControllerGetFeaturedListings: ({ params, me, market: { documents } }) => {
    const isShown = sellerFilter({ documents, me, ...params });
    return documents
      .list('featuredListings', { order: [['position', 'asc']] })
      .flatMap(({ data }): StoreListingItem[] => {
        const [sellerId, id] = [String(data.storeId), String(data.listingId)];
        const listing = documents.get(`stores/${sellerId}/publicListings/${id}`);
        return listing && isShown(sellerId) ? [{ ...listing, id, sellerId }] : [];
      })
      .filter(isOnOffer);
  },

  /** The cursor is the id of the previous page's last store. A row number would shift when a new store opens. */
  discoveryApiControllerNewToZezozorEdazV3: ({ params, me, market: { documents } }) => {
    const { cursor, categoryRowId } = params;
    const isShown = sellerFilter({ documents, me, categoryRowId });
    const youngestFirst = documents.list('stores', { order: [['createdAt', 'desc']] });
    const left = youngestFirst
      .slice(youngestFirst.findIndex(({ id }) => id === cursor) + 1)
      .filter(({ id }) => isShown(id));
    const stores = left.slice(0, params.pageSize || NEW_STORES_PER_PAGE).map(({ id, data }): NewStore => {
      const { name, bio, profile, defaultCoverImage, evergreenVideo, createdAt }: Partial<NewStore> = data;
      return { id, name, bio, profile, defaultCoverImage, evergreenVideo, createdAt };
    });
    return { stores, nextCursor: left.length > stores.length ? stores.at(-1)?.id : undefined };
  },
};
