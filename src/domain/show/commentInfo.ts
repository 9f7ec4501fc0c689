import type { Profile } from '@/domain/profile/Profile';
import type { CommentMention, GiveawayCommentStatus, ShowComment } from './ShowComment';

const giveawaySteps: Record<GiveawayCommentStatus, string> = {
  created: 'Added a giveaway',
  userJoined: 'Entered giveaway',
  sellerPickedWinner: 'Winner',
  winnerAccepted: 'Accepted',
  winnerDeclined: 'Declined',
  canceled: 'Cancelled',
};
/** Empty for a step that this version of the app doesn't know. */
export const giveawayCommentActionPrefix = (status: GiveawayCommentStatus) => giveawaySteps[status] ?? '';

/** The user who wrote the comment, or did what it reports. The server may have left them out. */
const authorOf = (comment: ShowComment): Partial<Profile> | null | undefined => {
  switch (comment.type) {
    case 'gifting':
      return comment.sender;
    case 'wave':
      return comment.wavingUser;
    case 'wavedToUserEnter':
      return comment.wavedToUser;
    case 'giveawayComment':
      return comment.entrant ?? comment.seller;
    default:
      return comment.profile;
  }
};
export const commentProfile = (comment: ShowComment): Partial<Profile> => authorOf(comment) ?? {};

export const commentNftImageUrl = (comment: ShowComment) => {
  switch (comment.type) {
    case 'gifting':
    case 'wave':
    case 'wavedToUserEnter':
    case 'badgeEarned':
      return authorOf(comment)?.nftImageUrl;
    case 'giveawayComment':
      return comment.entrant?.nftImageUrl ?? comment.seller?.nftImageUrl;
    default:
      return comment.info?.nftImageUrl;
  }
};

/** The product or giveaway that the comment is about. */
export const commentImageEntity = (comment: ShowComment): { name?: string; image?: string } | undefined => {
  switch (comment.type) {
    case 'gifting':
      return { name: comment.listing?.name, image: comment.listing?.defaultImage };
    case 'giveawayComment':
      return { name: comment.giveawayItem?.title, image: comment.giveawayItem?.coverImage };
    case 'wave':
    case 'wavedToUserEnter':
    case 'badgeEarned':
      return undefined;
    default: {
      const product = comment.info?.purchaseProduct;
      return product && { name: product.name, image: product.defaultImage };
    }
  }
};

export const commentPlainTextContent = (comment: ShowComment) => {
  switch (comment.type) {
    case 'giveawayComment':
      return `${giveawayCommentActionPrefix(comment.status)}: ${comment.giveawayItem?.title ?? ''}`;
    case 'gifting':
    case 'wave':
    case 'wavedToUserEnter':
    case 'badgeEarned':
      return undefined;
    default:
      return comment.content;
  }
};

/**
 * The text of a comment that has an unknown type. Such a comment comes from a newer version of the app or the server,
 * and its `content` may be a record instead of a text.
 */
export const unknownCommentText = (content: unknown) => (typeof content === 'string' ? content : '');

export interface ContentPart {
  text: string;
  /** Set if the text is the name of a mentioned user. */
  mention?: CommentMention;
}

/** Upper limit for the mentions in a comment, more than real comments have. Further ones are ignored. */
export const MOST_MENTIONS = 100;

/** Splits a message so that mentions can be highlighted. A mention that begins within another one is ignored. */
export const splitByMentions = (
  content: string,
  mentions?: readonly CommentMention[] | null,
): ContentPart[] => {
  const parts: ContentPart[] = [];
  let position = 0;
  for (const mention of (mentions ?? []).slice(0, MOST_MENTIONS).sort((a, b) => a.offset - b.offset)) {
    const end = mention.offset + mention.length;
    if (mention.offset < position) continue;
    if (mention.offset > position) parts.push({ text: content.slice(position, mention.offset) });
    parts.push({ text: content.slice(mention.offset, end), mention });
    position = end;
  }
  if (position < content.length) parts.push({ text: content.slice(position) });
  return parts;
};
