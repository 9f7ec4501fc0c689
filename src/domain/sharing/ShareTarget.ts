import { assertNever } from '@/domain/basics/assertNever';
import type { CurrentShow, CurrentShowOf } from '@/domain/show/CurrentShow';

/** The kinds of show that belong to one seller and contain listings. */
export type ListingShow = CurrentShowOf<'liveShow' | 'upcomingShow' | 'replay' | 'seller'>;
export type GiveawayShow = CurrentShowOf<'liveShow' | 'upcomingShow'>;

/** What a share link points to. */
export type ShareTarget =
  | { type: 'listing'; sellerId: string; listingId: string; inShow: ListingShow }
  | { type: 'giveaway'; giveawayId: string; inShow: GiveawayShow }
  | { type: 'profile'; profileId: string }
  | { type: 'store'; storeId: string }
  | { type: 'upcomingShow'; upcomingShowId: string }
  | { type: 'liveShow' | 'replay'; liveShowId: string }
  | { type: 'event'; eventId: string; eventUrlCode: string }
  | { type: 'eventTicket'; eventId: string; ticketId: string }
  | { type: 'promotion'; promotionId: string }
  | { type: 'review'; reviewId: string }
  | { type: 'kesclip'; sellerId: string; clipId: string };

export const ShareTarget = {
  fromCurrentShow: (show: CurrentShow): ShareTarget => {
    switch (show.type) {
      case 'upcomingShow':
        return { type: 'upcomingShow', upcomingShowId: show.upcomingShow.id };
      case 'liveShow':
      case 'replay':
        return { type: show.type, liveShowId: show.liveStream.id };
      case 'seller':
        return { type: 'store', storeId: show.seller.id };
      case 'event':
        return { type: 'event', eventId: show.event.id, eventUrlCode: show.event.urlCode };
      case 'promotion':
        return { type: 'promotion', promotionId: show.promotion.id };
      default:
        return assertNever(show);
    }
  },
};
