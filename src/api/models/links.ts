/*
 * Describes the links that users share. A create request says what the link is for, how it is
 * shared and which target it opens; the reply gives the new link's id with its short and original
 * forms. A link that is looked up has only its type, its method and perhaps its creator.
 */
import type { LinkMethod, LinkType } from '@/api/enums/links';
import type { OpenRecord } from '@/api/operation';
import type { ProfileItem } from './records';

export interface CreateLinkRequest {
  type: LinkType;
  method: LinkMethod;
  actions: OpenRecord;
  /** Extra query parameters of the link. */
  linkParams?: Record<string, string>;
  shareTarget: ShareTarget;
  /** The link's preview: title, description and image. */
  social?: { st?: string; sd?: string; si?: string };
}
/**
 * `type` decides which ids must be given, so the compiler rejects a target that lacks one. For
 * example, 'LISTING_EVERGREEN' needs `listingId` and `storeId`, while 'HOME_PAGE' needs no id. A
 * new kind of target belongs here with exactly the ids it requires.
 */
export type ShareTarget =
  | { type: 'PROFILE'; profileId: string }
  | { type: 'STORE'; storeId: string; profileId: string }
  | { type: 'LIVE_STREAM' | 'REPLAY'; liveStreamId: string }
  | { type: 'UPCOMING_SHOW'; upcomingShowId: string }
  | { type: 'LISTING_LIVE_STREAM' | 'LISTING_REPLAY'; listingId: string; liveStreamId: string }
  | { type: 'LISTING_UPCOMING_SHOW'; listingId: string; storeId: string; upcomingShowId: string }
  | { type: 'LISTING_EVERGREEN'; listingId: string; storeId: string }
  | { type: 'LIVE_STREAM_GIVEAWAY'; giveawayItemId: string; liveStreamId: string }
  | { type: 'UPCOMING_SHOW_GIVEAWAY'; giveawayItemId: string; upcomingShowId: string }
  | { type: 'EVENT'; showEventId: string }
  | { type: 'EVENT_TICKET'; ticketId: string; showEventId: string }
  | { type: 'PROMOTION'; promotionId: string }
  | { type: 'KES_CLIP'; kesClipId: string; storeId: string }
  | { type: 'USER_BADGE'; userId: string; userBadgeId: string }
  | { type: 'REFERRAL_GIFTING'; referralGiftId: string; variantId?: string }
  | { type: 'LISTING_PROMOTION' | 'EVENT_DISCOVERY' | 'HOME_PAGE' | 'BECOME_A_SELLER' };

export interface CreatedLink {
  id: string;
  shortLink: string;
  originalLink: string;
}
export interface Link {
  type: LinkType;
  method: LinkMethod;
  /** The user who created the link. */
  profile?: ProfileItem;
}
