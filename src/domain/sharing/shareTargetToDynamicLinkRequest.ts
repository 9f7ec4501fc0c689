import type { ShareTarget as ServerShareTarget } from '@/api/models/links';
import { assertNever } from '@/domain/basics/assertNever';
import { showInfo } from '@/domain/show/showInfo';
import type { ShareTarget } from './ShareTarget';

/** Links to reviews are created by another API operation. */
type LinkedTarget = Exclude<ShareTarget, { type: 'review' }>;

const listingTarget = ({
  listingId,
  inShow,
}: Extract<ShareTarget, { type: 'listing' }>): ServerShareTarget => {
  const { activeLiveStreamId } = showInfo(inShow);
  if (activeLiveStreamId) return { type: 'LISTING_LIVE_STREAM', listingId, liveStreamId: activeLiveStreamId };
  switch (inShow.type) {
    case 'upcomingShow': {
      const { id: upcomingShowId, userId: storeId } = inShow.upcomingShow;
      return { type: 'LISTING_UPCOMING_SHOW', listingId, storeId, upcomingShowId };
    }
    case 'liveShow':
    case 'replay':
      return { type: 'LISTING_REPLAY', listingId, liveStreamId: inShow.liveStream.id };
    case 'seller':
      return { type: 'LISTING_EVERGREEN', listingId, storeId: inShow.seller.id };
    default:
      return assertNever(inShow);
  }
};

const toServerShareTarget = (target: LinkedTarget): ServerShareTarget => {
  switch (target.type) {
    case 'listing':
      return listingTarget(target);
    case 'giveaway': {
      const { giveawayId: giveawayItemId, inShow } = target;
      const { activeLiveStreamId, identifier } = showInfo(inShow);
      return activeLiveStreamId
        ? { type: 'LIVE_STREAM_GIVEAWAY', giveawayItemId, liveStreamId: activeLiveStreamId }
        : { type: 'UPCOMING_SHOW_GIVEAWAY', giveawayItemId, upcomingShowId: identifier };
    }
    case 'profile':
      return { type: 'PROFILE', profileId: target.profileId };
    case 'store':
      return { type: 'STORE', storeId: target.storeId, profileId: target.storeId };
    case 'upcomingShow':
      return { type: 'UPCOMING_SHOW', upcomingShowId: target.upcomingShowId };
    case 'liveShow':
      return { type: 'LIVE_STREAM', liveStreamId: target.liveShowId };
    case 'replay':
      return { type: 'REPLAY', liveStreamId: target.liveShowId };
    case 'event':
      return { type: 'EVENT', showEventId: target.eventId };
    case 'eventTicket':
      return { type: 'EVENT_TICKET', ticketId: target.ticketId, showEventId: target.eventId };
    case 'promotion':
      return { type: 'PROMOTION', promotionId: target.promotionId };
    case 'kesclip': {
      const { sellerId, clipId } = target;
      return { type: 'KES_CLIP', kesClipId: `${sellerId}_${clipId}`, storeId: sellerId };
    }
    default:
      return assertNever(target);
  }
};

export const shareTargetToDynamicLinkRequest = (target: LinkedTarget) => ({
  serverShareTarget: toServerShareTarget(target),
});
