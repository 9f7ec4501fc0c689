import type { Market } from '@backend/market';
import { type Fields, Timestamp } from '@/services/cloud/local/values';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** What every part of the seed works with. */
export interface Seeding extends Market {
  /** The moment so many milliseconds after (or, below zero, before) the start of the market. */
  at(offset: number): Timestamp;
  /** The address of a picture or video of the seed, with its placeholder. */
  media(name: string): string;
  /** The copy of a user's public profile that other documents carry. */
  profile(uid: string): Fields & { id: string };
}

export interface SeedOptions {
  /** Where the folder `media` is served, without a closing slash. */
  mediaUrl: string;
  /** Milliseconds; all times of the market are told from here. */
  now: number;
}

export const createSeeding = (market: Market, { mediaUrl, now }: SeedOptions): Seeding => ({
  ...market,
  at: (offset) => Timestamp.fromMillis(now + offset),
  media: (name) => `${mediaUrl}/${name}`,
  profile: (uid) => ({ ...market.documents.get(`profiles/${uid}`), id: uid }),
});
