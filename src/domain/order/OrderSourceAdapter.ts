import type { OrderSource as ApiOrderSource } from '@/api/models/orders';
import type { OrderSource } from './OrderSource';

const toCreateOrderAPISource = (source: OrderSource | undefined): ApiOrderSource | undefined => {
  switch (source?.type) {
    case undefined:
      return undefined;
    case 'livestream':
      return { type: 'LIVE_STREAM', liveStreamId: source.liveStreamId };
    case 'replay':
      return { type: 'REPLAY', liveStreamId: source.liveStreamId };
    case 'twowaystream':
      return { type: 'TWO_WAY_STREAM', liveStreamId: source.liveStreamId };
    case 'upcomingshow':
      return { type: 'UPCOMING_SHOW', upcomingShowId: source.upcomingShowId };
    case 'store':
      return { type: 'STORE', storeId: source.storeId, liveStreamId: source.liveStreamId };
    case 'referralGift':
      return { type: 'REFERRAL_GIFTING', sentReferralGiftId: source.referralGiftId };
    case 'sendItem':
      return { type: 'SEND_ITEM', sendItemId: source.sendItemId, source: toShowReference(source.source) };
    case 'shop':
      return { type: 'SHOP' };
    case 'topProducts':
      return { type: 'TOP_PRODUCTS' };
  }
};

type SendItemSource = Extract<OrderSource, { type: 'sendItem' }>['source'];

/** Items are sent only in live shows and, as giveaway prizes, in upcoming ones. */
const toShowReference = (show: SendItemSource) => {
  if (show.type === 'liveShow') return { type: 'liveStream' as const, liveStreamId: show.liveStreamId };
  if (show.type === 'upcomingShow')
    return { type: 'upcomingShow' as const, upcomingShowId: show.upcomingShowId };
  throw new Error(`No items are sent in a ${show.type}`);
};

/** Converts the source of an order to the API's format. */
export const OrderSourceAdapter = { toCreateOrderAPISource };
