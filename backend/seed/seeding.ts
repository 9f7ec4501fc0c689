import type { Market } from '@backend/market';
import type { Profile } from '@/domain/profile/Profile';
import { Timestamp } from '@/wire/values';
import mediaIndex from './media/index.json';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A document as it is stored: without its id, which is in its path. */
export type Stored<Document> = Omit<Document, 'id'>;

/** What every part of the seed works with. */
export interface Seeding extends Market {
  /** The time `offset` ms after the seeding, or before it if negative. */
  at(offset: number): Timestamp;
  /** The URL of a picture or video in the folder `media`. The URL of a picture includes its blurred placeholder. */
  media(name: string): string;
  /** The URL of any other path on the server. */
  address(path: string): string;
  /** The copy of a user's public profile that other documents carry. */
  profile(uid: string): Profile;
}

export interface SeedOptions {
  /** URL at which the folder `media` is served, without a trailing slash. */
  mediaUrl: string;
  /** In ms. Times in the seed are relative to this one. */
  now: number;
}

/** The hash of each file's blurred placeholder, by file name. */
const hashes: Record<string, string | undefined> = mediaIndex;

export const createSeeding = (market: Market, { mediaUrl, now }: SeedOptions): Seeding => ({
  ...market,
  at: (offset) => Timestamp.fromMillis(now + offset),
  media: (name) => {
    const hash = hashes[name];
    if (!hash) throw new Error(`The seed has no picture "${name}": draw it with tools/media/draw.mjs`);
    return `${mediaUrl}/${name}${name.endsWith('.webp') ? `#${encodeURIComponent(hash)}` : ''}`;
  },
  address: (path) => new URL(path, mediaUrl).href,
  profile: (uid) => ({ ...market.documents.get(`profiles/${uid}`), id: uid }),
});

export const hasMedia = (name: string) => name in hashes;
