import type { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import type { Fields } from '@/wire/values';
import { DAY, type Seeding } from './seeding';
import { seedOrder } from './seedOrder';

interface Review {
  /** Also the name of its video and its picture. */
  id: string;
  buyer: string;
  seller: string;
  product: string;
  emoji: OrderVideoReviewEmoji;
  likes: number;
  daysAgo: number;
}

const reviews: Review[] = [
  {
    id: 'june-moon-vase',
    buyer: 'june',
    seller: 'mossandclay',
    product: 'moon-vase',
    emoji: 'heart_eyes',
    likes: 34,
    daysAgo: 2,
  },
  {
    id: 'marcus-skyline-high',
    buyer: 'marcus',
    seller: 'courtsidekicks',
    product: 'skyline-high',
    emoji: 'smile',
    likes: 21,
    daysAgo: 3,
  },
  {
    id: 'wren-barnaby',
    buyer: 'wren',
    seller: 'cuddlepost',
    product: 'barnaby-bear',
    emoji: 'heart_eyes',
    likes: 58,
    daysAgo: 5,
  },
  {
    id: 'olu-headphones',
    buyer: 'olu',
    seller: 'lowhum',
    product: 'cloud-headphones',
    emoji: 'smile',
    likes: 12,
    daysAgo: 6,
  },
  {
    id: 'devika-perfume',
    buyer: 'devika',
    seller: 'velvethour',
    product: 'peony-perfume',
    emoji: 'blush',
    likes: 9,
    daysAgo: 8,
  },
  {
    id: 'ada-poems',
    buyer: 'ada',
    seller: 'paperlantern',
    product: 'evening-poems',
    emoji: 'heart_eyes',
    likes: 17,
    daysAgo: 9,
  },
  {
    id: 'zola-hoodie',
    buyer: 'zola',
    seller: 'northfold',
    product: 'hills-hoodie',
    emoji: 'smile',
    likes: 0,
    daysAgo: 13,
  },
];

export const seedReviews = (seeding: Seeding) => {
  const { documents, at, media, profile } = seeding;
  const send = (video: string, from: string, to: string, more: Fields) =>
    documents.set(`messages/${video}`, {
      type: 'orderVideoMessage',
      userIdFrom: from,
      userProfileFrom: profile(from),
      userIdTo: to,
      userProfileTo: profile(to),
      videoURL: media(`clips/${video}.mp4`),
      originalVideoURL: media(`clips/${video}.mp4`),
      thumbnailURL: media(`clips/${video}.webp`),
      available: true,
      visibility: 'public',
      transcodeStatus: 'transcode',
      ...more,
    });
  for (const { id, buyer, seller, product, emoji, likes, daysAgo } of reviews) {
    const bought = seedOrder(seeding, { buyer, seller, product, daysAgo: daysAgo + 6 });
    send(id, buyer, seller, {
      ...bought,
      purpose: 'review',
      emoji,
      upvoteCount: likes,
      createdAt: at(-daysAgo * DAY),
    });
    // The bookshop has sent a thank-you video for its review.
    if (seller !== 'paperlantern') continue;
    send('lantern-thanks', seller, buyer, {
      ...bought,
      purpose: 'thankYou',
      thankYouType: 'SellerToBuyer',
      sellerId: seller,
      upvoteCount: 0,
      createdAt: at((1 - daysAgo) * DAY),
    });
  }
};
