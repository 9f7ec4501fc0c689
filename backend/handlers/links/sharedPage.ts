import type { Documents } from '@backend/market';
import type { ShareTarget } from '@/api/models/links';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';

interface SharedPage {
  /** The page's path in the web app. */
  path: string;
  query?: Record<string, string>;
  /** The document that must exist for the link to be created. */
  document?: string;
}

/** Returns the page to which a shared link leads. */
export const sharedPage = (
  documents: Documents,
  target: ShareTarget | { type: 'REVIEW'; messageId: string },
): SharedPage => {
  const liveShow = (id: string) => ({ path: SpecialUrlCode.liveShow(id), document: `liveStreams/${id}` });
  const replay = (id: string) => ({ path: SpecialUrlCode.replay(id), document: `liveStreams/${id}` });
  const upcomingShow = (id: string) => ({
    path: SpecialUrlCode.upcomingShow(id),
    document: `upcomingShows/${id}`,
  });
  const event = (id: string) => ({ path: SpecialUrlCode.event(id), document: `showEvents/${id}` });
  switch (target.type) {
    case 'PROFILE':
      return { path: `profile/${target.profileId}`, document: `profiles/${target.profileId}` };
    case 'STORE': {
      const document = `profiles/${target.storeId}`;
      const code = documents.get(document)?.urlCode;
      return { path: String(code ?? SpecialUrlCode.profile(target.storeId)), document };
    }
    case 'LIVE_STREAM':
      return liveShow(target.liveStreamId);
    case 'REPLAY':
      return replay(target.liveStreamId);
    case 'UPCOMING_SHOW':
      return upcomingShow(target.upcomingShowId);
    case 'LISTING_LIVE_STREAM':
      return { ...liveShow(target.liveStreamId), query: { present: `listing_${target.listingId}` } };
    case 'LISTING_REPLAY':
      return { ...replay(target.liveStreamId), query: { present: `listing_${target.listingId}` } };
    case 'LISTING_UPCOMING_SHOW':
      return { ...upcomingShow(target.upcomingShowId), query: { present: `listing_${target.listingId}` } };
    case 'LISTING_EVERGREEN':
      return { path: `products/${target.storeId}/${target.listingId}`, document: `stores/${target.storeId}` };
    case 'LIVE_STREAM_GIVEAWAY':
      return { ...liveShow(target.liveStreamId), query: { present: `giveaway_${target.giveawayItemId}` } };
    case 'UPCOMING_SHOW_GIVEAWAY':
      return {
        ...upcomingShow(target.upcomingShowId),
        query: { present: `giveaway_${target.giveawayItemId}` },
      };
    case 'EVENT':
      return event(target.showEventId);
    case 'EVENT_TICKET':
      return { ...event(target.showEventId), query: { present: `listing_${target.ticketId}` } };
    case 'PROMOTION': {
      const { promotionId } = target;
      return { path: SpecialUrlCode.promotion(promotionId), document: `appGlobal/${promotionId}` };
    }
    case 'KES_CLIP': {
      const clipId = target.kesClipId.slice(target.storeId.length + 1);
      return { path: SpecialUrlCode.kesclipV1(target.storeId, clipId), document: `clips/${clipId}` };
    }
    case 'REVIEW': {
      const { messageId } = target;
      return { path: SpecialUrlCode.review(messageId), document: `messages/${messageId}` };
    }
    case 'USER_BADGE':
      return { path: `userBadge/${target.userBadgeId}`, query: { userId: target.userId } };
    case 'REFERRAL_GIFTING':
      return { path: `referralGifting/${target.referralGiftId}` };
    case 'BECOME_A_SELLER':
      return { path: 'become-a-seller' };
    default:
      return { path: '' };
  }
};
