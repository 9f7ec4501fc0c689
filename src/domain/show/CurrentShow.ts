import type { Profile } from '@/domain/profile/Profile';
import type { LiveStream } from './LiveStream';
import type { Promotion } from './Promotion';
import type { ShowEvent } from './ShowEvent';
import type { ShowRef } from './ShowRef';
import type { Store } from './Store';
import type { UpcomingShow } from './UpcomingShow';

interface EventOptions {
  /** The event is shown as a card of its own, before its shows. */
  asCover?: boolean;
}
interface SellerOptions {
  /** The page that shows the seller, such as `seller-profile`. */
  scene?: string;
  /** The show from which the page was opened. */
  sourceShow?: CurrentShow;
  /** The store reel and nothing else, even while the seller is on air. */
  reelOnly?: boolean;
}

/** What a show room displays. If its document doesn't exist (yet), the record holds only the id. */
export type CurrentShow =
  | { type: 'liveShow'; liveStream: LiveStream }
  | { type: 'replay'; liveStream: LiveStream }
  | { type: 'upcomingShow'; upcomingShow: UpcomingShow }
  | ({ type: 'event'; event: ShowEvent } & EventOptions)
  | { type: 'promotion'; promotion: Promotion }
  | ({ type: 'seller'; seller: Profile; store: Store } & SellerOptions);

export type CurrentShowOf<Type extends CurrentShow['type']> = Extract<CurrentShow, { type: Type }>;

const getSeller = (show: CurrentShow): Profile | null => {
  switch (show.type) {
    case 'liveShow':
    case 'replay': {
      const { primary }: Partial<LiveStream> = show.liveStream;
      return primary ? { ...primary.profile, id: primary.userId } : null;
    }
    case 'upcomingShow': {
      const { user, userId }: Partial<UpcomingShow> = show.upcomingShow;
      return userId ? { ...user, id: userId } : null;
    }
    case 'seller':
      return show.seller;
    case 'event':
    case 'promotion':
      return null;
  }
};

const toShowRef = (show: CurrentShow): ShowRef => {
  switch (show.type) {
    case 'liveShow':
    case 'replay':
      return { type: show.type, liveStreamId: show.liveStream.id };
    case 'upcomingShow':
      return { type: 'upcomingShow', upcomingShowId: show.upcomingShow.id };
    case 'event':
      return { type: 'event', eventId: show.event.id };
    case 'promotion':
      return { type: 'promotion', promotionId: show.promotion.id };
    case 'seller':
      return { type: 'seller', sellerId: show.seller.id };
  }
};

export const CurrentShow = {
  LiveShow: {
    create: (liveStream: LiveStream): CurrentShowOf<'liveShow'> => ({ type: 'liveShow', liveStream }),
  },
  Replay: { create: (liveStream: LiveStream): CurrentShowOf<'replay'> => ({ type: 'replay', liveStream }) },
  UpcomingShow: {
    create: (upcomingShow: UpcomingShow): CurrentShowOf<'upcomingShow'> => ({
      type: 'upcomingShow',
      upcomingShow,
    }),
  },
  Event: {
    create: (event: ShowEvent, options?: EventOptions): CurrentShowOf<'event'> => ({
      type: 'event',
      event,
      ...options,
    }),
  },
  Promotion: {
    create: (promotion: Promotion): CurrentShowOf<'promotion'> => ({ type: 'promotion', promotion }),
  },
  Seller: {
    create: (seller: Profile, store: Store, options?: SellerOptions): CurrentShowOf<'seller'> => ({
      type: 'seller',
      seller,
      store,
      ...options,
    }),
  },
  isHasSeller: ({ type }: CurrentShow) => type !== 'event' && type !== 'promotion',
  getSeller,
  toShowRef,
};
