import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

/** A user's data as the server copies it into a comment. */
export interface CommentUser extends Partial<Profile> {
  userId: string;
}

export interface CommentMention {
  userId: string;
  /** Where the mention stands in `content`, and how long it is, in UTF-16 units. */
  offset: number;
  length: number;
  profile?: { avatar?: string; firstName?: string; lastNameInitial?: string; username?: string };
}

interface ShowCommentInfo {
  nftImageUrl?: string;
  purchaseProduct?: Pick<Listing, 'name' | 'defaultImage'>;
  purchaseProductId?: string;
  purchaseQuantity?: number;
  tipAmount?: number;
}

interface CommonFields {
  content?: string;
  createdAt: Timestamp;
  /** The user who wrote the comment, or did what it reports. */
  userId: string;
  visibility: 'all' | 'blockedBySeller' | 'deletedBySeller';
  info?: ShowCommentInfo;
  upvoteCount?: number;
}
interface ByProfile extends CommonFields {
  profile?: Partial<Profile>;
}

export type GiveawayCommentStatus =
  'created' | 'userJoined' | 'sellerPickedWinner' | 'winnerAccepted' | 'winnerDeclined' | 'canceled';

/** An entry in a show's stream of comments: a written comment, or an event such as a purchase. */
export type ShowComment =
  | (ByProfile & { type: 'comment'; content: string; mentions?: CommentMention[] | null })
  | (ByProfile & { type: 'userEnter'; inviteBy?: CommentUser })
  /** Without `followingUser` the show's seller was followed. */
  | (ByProfile & { type: 'userFollow'; followingUser?: Partial<Profile> })
  | (ByProfile & { type: 'purchase' | 'share' | 'tip' })
  | (ByProfile & { type: 'badgeEarned'; userBadge: UserBadge })
  | (CommonFields & {
      type: 'gifting';
      sender?: CommentUser;
      receiver?: CommentUser;
      listing?: Partial<Pick<Listing, 'id' | 'name' | 'defaultImage'>>;
    })
  | (CommonFields & { type: 'wave'; wavingUser?: CommentUser | null; wavedToUserIds?: string[] })
  | (CommonFields & {
      type: 'wavedToUserEnter';
      wavedToUser?: CommentUser | null;
      wavingUser?: CommentUser | null;
    })
  | (CommonFields & {
      type: 'giveawayComment';
      status: GiveawayCommentStatus;
      giveawayItemId: string;
      giveawayItem?: { title?: string; coverImage?: string };
      entrant?: CommentUser;
      entrantId?: string;
      seller?: CommentUser;
      sellerId?: string;
    });
