import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import {
  commentNftImageUrl,
  commentPlainTextContent,
  commentProfile,
  unknownCommentText,
} from '@/domain/show/commentInfo';
import type { CommentUser, GiveawayCommentStatus, ShowComment } from '@/domain/show/ShowComment';

/** A product that a comment is about. */
export interface CommentListing {
  id?: string;
  name: string;
  image?: string;
  /** The product as it was at the time of the comment. */
  listing?: Listing;
}

export type GiveawayExtendedComment = {
  type: `giveaway:${GiveawayCommentStatus}`;
  giveawayId: string;
  giveawayName?: string;
  giveawayImage?: string;
};

/** A comment as its menu shows it. `profile` is the person whom the menu is about. */
export type ExtendedComment = { id: string; profile: Profile; content?: string } & (
  | { type: 'comment' | 'userEnter' | 'firstTimeViewer' | 'share' }
  | { type: 'userEnterInvited'; invitedBy: Profile }
  | { type: 'userFollow'; followedUser?: Partial<Profile> }
  | { type: 'giftSent'; listing?: CommentListing; recipient: Profile }
  | { type: 'purchase'; listing: CommentListing }
  | { type: 'wave'; numberOfUsersWaved: number }
  | { type: 'wavedToUserEnter'; wavingUser: Profile }
  | { type: 'badgeEarned'; userBadge: UserBadge }
  | GiveawayExtendedComment
);

const personOf = (user: CommentUser | null | undefined): Profile => {
  const { userId = '', firstName, lastName, avatar, userType, nftImageUrl, badges } = user ?? {};
  return { id: userId, firstName, lastName, avatar, userType, nftImageUrl, badges };
};

const purchasedListing = ({ info }: ShowComment): CommentListing => {
  const { purchaseProductId: id, purchaseProduct: product } = info ?? {};
  return {
    id,
    name: product?.name ?? '',
    image: product?.defaultImage,
    listing: id && product ? { ...product, id } : undefined,
  };
};

/** `isHostView` is true if the reader is the show's seller. */
export const extendedCommentFromOriginalComment = (
  comment: ShowComment & { id: string },
  isHostView: boolean,
): ExtendedComment => {
  const { id, userId, content } = comment;
  const embedded = commentProfile(comment);
  const author: Profile = { id: userId, ...embedded, nftImageUrl: commentNftImageUrl(comment) };
  const common = { id, profile: author, content };
  switch (comment.type) {
    case 'comment':
    case 'tip':
      return { ...common, type: 'comment', content: commentPlainTextContent(comment) ?? '' };
    case 'userEnter':
      if (comment.inviteBy)
        return { ...common, type: 'userEnterInvited', invitedBy: personOf(comment.inviteBy) };
      return {
        ...common,
        type: isHostView && content?.includes('first time') ? 'firstTimeViewer' : 'userEnter',
      };
    case 'share':
      return { ...common, type: 'share' };
    case 'userFollow':
      return { ...common, type: 'userFollow', followedUser: comment.followingUser };
    case 'gifting': {
      const { sender, receiver, listing } = comment;
      return {
        id,
        type: 'giftSent',
        content: 'Sent gift',
        profile: personOf(sender),
        recipient: personOf(receiver),
        listing: listing && { id: listing.id, name: listing.name ?? '', image: listing.defaultImage },
      };
    }
    case 'purchase':
      return { ...common, type: 'purchase', listing: purchasedListing(comment) };
    case 'wave':
      return { ...common, type: 'wave', numberOfUsersWaved: comment.wavedToUserIds?.length ?? 0 };
    case 'wavedToUserEnter':
      return { ...common, type: 'wavedToUserEnter', wavingUser: personOf(comment.wavingUser) };
    case 'badgeEarned':
      return { ...common, type: 'badgeEarned', userBadge: comment.userBadge };
    case 'giveawayComment': {
      const { entrant, entrantId, seller, sellerId, status, giveawayItemId, giveawayItem } = comment;
      return {
        id,
        type: `giveaway:${status}`,
        profile: entrant ? { id: entrantId ?? userId, ...entrant } : { id: sellerId ?? userId, ...seller },
        giveawayId: giveawayItemId,
        giveawayName: giveawayItem?.title,
        giveawayImage: giveawayItem?.coverImage,
      };
    }
    default:
      return { ...common, type: 'comment', content: unknownCommentText(content) };
  }
};

export type PlainExtendedComment = Extract<
  ExtendedComment,
  { type: 'comment' | 'firstTimeViewer' | 'userEnter' | 'share' | 'wave' }
>;

export const getTextContentForCommentBubble = (comment: PlainExtendedComment): string => {
  switch (comment.type) {
    case 'comment':
      return comment.content ?? '';
    case 'firstTimeViewer':
      return 'First-time viewer';
    case 'userEnter':
      return 'Joined the show';
    case 'share':
      return 'Shared this show';
    case 'wave': {
      const { numberOfUsersWaved: count, profile } = comment;
      const waved = count === 1 ? 'one person' : `${count} people`;
      return `${screenNameOrNicknameWithInitial(profile)} waved ${waved} to the show.`;
    }
  }
};
