import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { assertNever } from '@/domain/basics/assertNever';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow, CurrentShowOf } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { showInfo } from '@/domain/show/showInfo';
import { type GiveawayShow, type ListingShow, ShareTarget } from './ShareTarget';

/** What a screen passes to the share sheet. */
export type SharingTarget =
  | { type: 'show'; show: CurrentShow }
  | { type: 'profile'; profile: Profile; store?: Store }
  | { type: 'listing'; sellerId: string; listingId: string; listingName: string; inShow: ListingShow }
  | { type: 'giveaway'; giveawayId: string; giveawayListingName: string; inShow: GiveawayShow }
  | { type: 'eventTicket'; event: CurrentShowOf<'event'>; ticketId: string; ticketName: string }
  | { type: 'review'; message: AnyVideo }
  | { type: 'kesclip'; video: AnyVideo };

const getCurrentShow = (target: SharingTarget): CurrentShow | undefined => {
  switch (target.type) {
    case 'show':
      return target.show;
    case 'listing':
    case 'giveaway':
      return target.inShow;
    case 'eventTicket':
      return target.event;
    case 'profile':
    case 'review':
    case 'kesclip':
      return undefined;
    default:
      return assertNever(target);
  }
};

export const SharingTarget = {
  getCurrentShow,

  /** The running live stream to which the target belongs, if any. */
  getLiveStreamId: (target: SharingTarget) => {
    const show = getCurrentShow(target);
    return show && showInfo(show).activeLiveStreamId;
  },

  /** The live or upcoming show that is notified of a share, and to which the user can invite followers. */
  getOpenShow: (target: SharingTarget): { liveStreamId: string } | { upcomingShowId: string } | undefined => {
    const liveStreamId = SharingTarget.getLiveStreamId(target);
    if (liveStreamId) return { liveStreamId };
    if (target.type !== 'show' || target.show.type !== 'upcomingShow') return undefined;
    return { upcomingShowId: target.show.upcomingShow.id };
  },

  toCreateShareLinkTarget: (target: SharingTarget): ShareTarget => {
    switch (target.type) {
      case 'show':
        return ShareTarget.fromCurrentShow(target.show);
      case 'profile':
        return { type: 'profile', profileId: target.profile.id };
      case 'listing': {
        const { type, sellerId, listingId, inShow } = target;
        return { type, sellerId, listingId, inShow };
      }
      case 'giveaway':
        return { type: 'giveaway', giveawayId: target.giveawayId, inShow: target.inShow };
      case 'eventTicket':
        return { type: 'eventTicket', eventId: target.event.event.id, ticketId: target.ticketId };
      case 'review':
        return { type: 'review', reviewId: target.message.id };
      case 'kesclip':
        return { type: 'kesclip', sellerId: target.video.author?.id ?? '', clipId: target.video.id };
      default:
        return assertNever(target);
    }
  },
};
