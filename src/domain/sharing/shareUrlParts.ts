import { assertNever } from '@/domain/basics/assertNever';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { showInfo } from '@/domain/show/showInfo';
import type { ShareTarget } from './ShareTarget';

interface ShareUrlParts {
  /** The path of the page on the web. */
  code: string;
  /** What the page opens immediately, such as a listing. */
  present?: string;
}

const sellerCodeOf = ({ inShow }: Extract<ShareTarget, { inShow: unknown }>) =>
  SpecialUrlCode.profile(showInfo(inShow).seller?.id ?? '');

/** Returns the parts of the URL at which the web app shows a target. */
export const shareUrlParts = (target: ShareTarget): ShareUrlParts => {
  switch (target.type) {
    case 'listing':
      return target.inShow.type === 'liveShow'
        ? { code: sellerCodeOf(target), present: `listing_${target.listingId}` }
        : { code: `products/${target.sellerId}/${target.listingId}` };
    case 'giveaway':
      return { code: sellerCodeOf(target), present: `giveaway_${target.giveawayId}` };
    case 'profile':
      return { code: SpecialUrlCode.profile(target.profileId) };
    case 'store':
      return { code: SpecialUrlCode.profile(target.storeId) };
    case 'upcomingShow':
      return { code: SpecialUrlCode.upcomingShow(target.upcomingShowId) };
    case 'liveShow':
    case 'replay':
      return { code: SpecialUrlCode[target.type](target.liveShowId) };
    case 'event':
      return { code: target.eventUrlCode };
    case 'eventTicket':
      return { code: SpecialUrlCode.event(target.eventId), present: `listing_${target.ticketId}` };
    case 'promotion':
      return { code: SpecialUrlCode.promotion(target.promotionId) };
    case 'review':
      return { code: SpecialUrlCode.review(target.reviewId) };
    case 'kesclip':
      return { code: SpecialUrlCode.kesclipV1(target.sellerId, target.clipId) };
    default:
      return assertNever(target);
  }
};
