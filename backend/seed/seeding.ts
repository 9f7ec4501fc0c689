import type { Market } from '@backend/market';
import type { Profile } from '@/domain/profile/Profile';
import { Timestamp } from '@/wire/values';
import mediaIndex from './media/index.json';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A document as it is kept: its id is its place. */
export type Stored<Document> = Omit<Document, 'id'>;

/** What every part of the seed works with. */
export interface Seeding extends Market {
  /** The moment so many milliseconds after (or, below zero, before) the opening of the market. */
  at(offset: number): Timestamp;
  /** The address of a picture or film in the folder `media`; a picture's carries its blurred placeholder. */
  media(name: string): string;
  /** The address of anything else that the server answers. */
  address(path: string): string;
  /** The copy of a user's public profile that other documents carry. */
  profile(uid: string): Profile;
}

export interface SeedOptions {
  /** Where the folder `media` is served, without a closing slash. */
  mediaUrl: string;
  /** Milliseconds; all times of the market are told from here. */
  now: number;
}

/** Each file's blurred placeholder. */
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
