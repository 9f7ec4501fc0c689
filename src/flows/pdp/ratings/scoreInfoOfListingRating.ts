import type { Listing } from '@/domain/listing/Listing';

export type ListingRating = Listing['rating'];

export interface ScoreInfo {
  /** 0 without ratings. */
  avgScore: number;
  count: number;
}

export const scoreInfoOfListingRating = (rating: ListingRating): ScoreInfo => {
  let count = 0;
  let sum = 0;
  for (const [text, times] of Object.entries(rating?.details ?? {})) {
    const score = Number(text);
    if (!(score > 0 && score <= 5)) continue;
    count += times ?? 0;
    sum += score * (times ?? 0);
  }
  return { avgScore: count > 0 ? sum / count : 0, count };
};
