import { priceFormatter } from '@/domain/listing/priceFormatter';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { giveawayCommentActionPrefix, unknownCommentText } from './commentInfo';
import type { ShowComment } from './ShowComment';

interface DescriptionPart {
  text: string;
  /** Plain text, highlighted text, or a character of the icon font. */
  as: 'label' | 'strong' | 'icon';
}
interface Reader {
  userId: string | null | undefined;
  /** The show's seller. */
  storeSellerId: string | undefined;
  storeName?: string;
}

const GIFT = 'A';

const label = (text: string): DescriptionPart => ({ text, as: 'label' });
const strong = (text: string | undefined): DescriptionPart => ({ text: text ?? '', as: 'strong' });
const nameOf = (user: Partial<Profile> | undefined) => user && screenNameOrNicknameWithInitial(user);
const nicknameOf = (user: Partial<Profile> | null | undefined) => nicknameWithInitial(user ?? {});
const people = (count: number) => (count === 1 ? 'one person' : `${count} people`);

/** Describes what the user did, for the line below their name. Empty for a written comment. */
export const describeComment = (comment: ShowComment, reader: Reader): DescriptionPart[] => {
  const { content } = comment;
  switch (comment.type) {
    case 'comment':
      return [];
    case 'gifting':
      return [label('Sent '), { text: GIFT, as: 'icon' }, label(' To '), strong(nameOf(comment.receiver))];
    case 'tip':
      return [label(priceFormatter.format(comment.info?.tipAmount ?? 0))];
    case 'purchase': {
      const { purchaseProduct, purchaseQuantity = 1 } = comment.info ?? {};
      const product = strong(purchaseProduct?.name ?? 'Product');
      return purchaseQuantity > 1 ? [label(`${purchaseQuantity}x `), product] : [product];
    }
    case 'userFollow':
      return [label('Followed '), strong(nameOf(comment.followingUser) ?? reader.storeName ?? 'the seller')];
    case 'userEnter': {
      if (comment.inviteBy) return [label('Was invited by '), strong(nameOf(comment.inviteBy))];
      const isReadBySeller = reader.storeSellerId !== undefined && reader.storeSellerId === reader.userId;
      const isFirstTime = content?.includes('first time');
      return [label(isReadBySeller && isFirstTime ? '1st Time Viewer' : 'Joined')];
    }
    case 'share':
      return [label('Shared this show')];
    case 'wave': {
      const waved = people(comment.wavedToUserIds?.length ?? 0);
      return [label(`${nicknameOf(comment.wavingUser)} waved ${waved} to the show.`)];
    }
    case 'wavedToUserEnter':
      return [
        label(`${nicknameOf(comment.wavedToUser)} was waved over by ${nicknameOf(comment.wavingUser)}`),
      ];
    case 'badgeEarned':
      return [label('Just earned a badge')];
    case 'giveawayComment':
      return [label(`${giveawayCommentActionPrefix(comment.status)} `), strong(comment.giveawayItem?.title)];
    default:
      return [label(unknownCommentText(content))];
  }
};
