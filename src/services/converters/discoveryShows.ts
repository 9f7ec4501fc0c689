import type { DiscoveryShow, NewStore, ShowReference } from '@/api/models/discovery';
import type { ProfileItem } from '@/api/models/records';
import type { ShowRow } from '@/api/models/search';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Promotion } from '@/domain/show/Promotion';
import type { ShowRef } from '@/domain/show/ShowRef';
import type { Store } from '@/domain/show/Store';
import { profileItemToProfile } from './profiles';
import { liveStreamItemConverted, upcomingShowItemConverted } from './searchResults';
import { apiServerLiveStreamToLiveStream, apiServerUpcomingShowToUpcomingShow } from './shows';
import { apiServerTimeToAppDate } from './timestampFromDate';

/** Undefined for a type of show that this version of the app doesn't know. */
export const discoveryShowItemToCurrentShow = (item: DiscoveryShow): CurrentShow | undefined => {
  switch (item.type) {
    case 'liveStream': {
      const liveStream = apiServerLiveStreamToLiveStream(item.liveStream);
      return CurrentShow.LiveShow.create({ ...liveStream, id: liveStream.id ?? item.liveStreamId });
    }
    case 'upcomingShow': {
      const upcomingShow = apiServerUpcomingShowToUpcomingShow(item.upcomingShow);
      return CurrentShow.UpcomingShow.create({ ...upcomingShow, id: upcomingShow.id ?? item.upcomingShowId });
    }
    case 'promotionPage':
      return CurrentShow.Promotion.create({ id: item.promotionPageId, ...item.promotionPage } as Promotion);
  }
};

/** Undefined if the search result refers to a show that no longer exists. */
export const showSearchResultItemToAvailableShow = ({ showType, liveStream, upcomingShow }: ShowRow) => {
  if (showType === 'liveStream' && liveStream)
    return CurrentShow.LiveShow.create(liveStreamItemConverted(liveStream));
  if (showType === 'upcomingShow' && upcomingShow)
    return CurrentShow.UpcomingShow.create(upcomingShowItemConverted(upcomingShow));
  return undefined;
};

export const discoveryNewToKestrixSellerToCurrentShow = ({
  sellerPasscode,
  profile: seller,
  ...store
}: NewStore & { profile: ProfileItem }) => {
  const profile = profileItemToProfile(seller);
  return CurrentShow.Seller.create(profile, {
    ...store,
    createdAt: apiServerTimeToAppDate(store.createdAt),
    profile,
    secondOfShippingLabelGeneration: 0,
    sellerCode: sellerPasscode,
    storeType: seller.storeType,
  } as Store);
};

/** The show in which a featured product is sold. Undefined for a type of show that this version of the app doesn't know. */
export const bannerProductRowToAssociatedShow = (
  row: ShowReference,
): Extract<ShowRef, { type: 'liveShow' | 'upcomingShow' }> | undefined => {
  switch (row.type) {
    case 'liveStream':
      return { type: 'liveShow', liveStreamId: row.liveStreamId };
    case 'upcomingShow':
      return { type: 'upcomingShow', upcomingShowId: row.upcomingShowId };
  }
};
