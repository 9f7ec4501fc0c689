import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import type { OrderSource } from './OrderSource';

/** Returns the source of a purchase in this show; undefined for events and promotions. */
export const getOrderSource = (show: CurrentShow): OrderSource | undefined => {
  const liveStreamId = showInfo(show).activeLiveStreamId;
  if (liveStreamId) return { type: 'livestream', liveStreamId };
  switch (show.type) {
    case 'upcomingShow':
      return { type: 'upcomingshow', upcomingShowId: show.upcomingShow.id };
    case 'replay':
      return { type: 'replay', liveStreamId: show.liveStream.id };
    case 'seller':
      return {
        type: 'store',
        storeId: show.store.id,
        liveStreamId: show.sourceShow?.type === 'liveShow' ? show.sourceShow.liveStream.id : undefined,
      };
    default:
      return undefined;
  }
};
