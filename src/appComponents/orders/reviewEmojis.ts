import { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';

/** How buyers rate an order, from the worst to the best. */
export const ReviewEmojis = {
  [OrderVideoReviewEmoji.RollingEyesFace]: {
    image: require('./assets/rating_1.png'),
    title: 'Awful',
    explanation: "I'm Disappointed",
  },
  [OrderVideoReviewEmoji.Sweat]: {
    image: require('./assets/rating_2.png'),
    title: 'Unsatisfied',
    explanation: 'Could Be Better, Not Exactly What I Expected.',
  },
  [OrderVideoReviewEmoji.Blush]: {
    image: require('./assets/rating_3.png'),
    title: 'Satisfied',
    explanation: "I'm Pretty Happy with My Order.",
  },
  [OrderVideoReviewEmoji.Smile]: {
    image: require('./assets/rating_4.png'),
    title: 'Happy',
    explanation: 'Loving My Purchase, Thanks!',
  },
  [OrderVideoReviewEmoji.HeartEyes]: {
    image: require('./assets/rating_5.png'),
    title: 'Love it',
    explanation: '$sellerName is The Best! I Love Everything.',
  },
};

export const ReviewEmojiList = Object.values(OrderVideoReviewEmoji).map((emoji) => ({
  emoji,
  ...ReviewEmojis[emoji],
}));

const ReviewEmojiColorStyles = {
  [OrderVideoReviewEmoji.RollingEyesFace]: { bgColor: '#E6C6FF', textColor: '#673F86' },
  [OrderVideoReviewEmoji.Sweat]: { bgColor: '#FFC6E5', textColor: '#8E426B' },
  [OrderVideoReviewEmoji.Blush]: { bgColor: '#FFCAC6', textColor: '#85433E' },
  [OrderVideoReviewEmoji.Smile]: { bgColor: '#FFDBC7', textColor: '#8A5B41' },
  [OrderVideoReviewEmoji.HeartEyes]: { bgColor: '#FFEBC6', textColor: '#8B7142' },
};

/** The server may send ratings that this version of the app doesn't know. */
const isKnown = (emoji: string | undefined): emoji is OrderVideoReviewEmoji =>
  emoji !== undefined && Object.hasOwn(ReviewEmojis, emoji);

export const getEmojiColorStyle = (emoji?: string) =>
  ReviewEmojiColorStyles[isKnown(emoji) ? emoji : OrderVideoReviewEmoji.Sweat];

export const formattedReviewEmojiExplanation = (
  emoji: OrderVideoReviewEmoji,
  { sellerName }: { sellerName: string },
) => ReviewEmojis[emoji].explanation.replace('$sellerName', () => sellerName);
