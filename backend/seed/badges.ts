import { giveBadge } from '@backend/handlers/profiles/giveBadge';
import type { StoreBadge } from '@/domain/badge/StoreBadge';
import { BadgeLimit, BadgeStatus } from '@/domain/enums/badges';
import { DAY, type Seeding } from './seeding';

interface SeededBadge extends Pick<StoreBadge, 'storeId' | 'name'> {
  description: string;
  limit?: [BadgeLimit, count: number];
  status?: BadgeStatus;
  /** The ids of the users who have earned it, in this order. */
  holders?: string;
}

/** By id, which is also the name of the badge's picture. */
const badges: Record<string, SeededBadge> = {
  'first-firing': {
    storeId: 'mossandclay',
    name: 'First Firing',
    description: 'For everybody who held their breath with us when the kiln was opened for the first time.',
    limit: [BadgeLimit.BadgeLimit5, 5],
    holders: 'june ada',
  },
  'green-thumb': {
    storeId: 'mossandclay',
    name: 'Green Thumb',
    description: 'Named the plant before we turned the pot around.',
    holders: 'felix ada wren',
  },
  'slow-morning': {
    storeId: 'mossandclay',
    name: 'Slow Morning',
    description: 'Stayed for the whole breakfast show. There was honey on everything.',
    limit: [BadgeLimit.BadgeLimit100, 100],
    holders: 'june',
  },
  'night-reader': {
    storeId: 'mossandclay',
    name: 'Night Reader',
    description: 'Still there when we read the last poem.',
    status: BadgeStatus.PENDING,
  },
  'ember-hunter': {
    storeId: 'cardharbor',
    name: 'Ember Hunter',
    description: 'Called the foil before the pack was open.',
    limit: [BadgeLimit.BadgeLimit25, 25],
    holders: 'marcus tomas wren ada',
  },
  'tide-watcher': {
    storeId: 'cardharbor',
    name: 'Tide Watcher',
    description: 'Watched ten case breaks from the first pack to the last.',
    holders: 'wren ada',
  },
  'first-in-line': {
    storeId: 'courtsidekicks',
    name: 'First in Line',
    description: 'In the room before the first pair was out of its box.',
    limit: [BadgeLimit.BadgeLimit250, 250],
    holders: 'marcus ada',
  },
  'bear-hug': {
    storeId: 'cuddlepost',
    name: 'Bear Hug',
    description: 'Found a home for Barnaby.',
    holders: 'hana ada',
  },
  'high-score': {
    storeId: 'pocketarcade',
    name: 'High Score',
    description: 'Beat the shop record live on air, with one thumb.',
    limit: [BadgeLimit.BadgeLimit5, 5],
    holders: 'ada',
  },
};

export const seedBadges = ({ documents, media, at }: Seeding) => {
  Object.entries(badges).forEach(([id, { limit, holders, ...badge }], i) => {
    const [kind, limitCount] = limit ?? [BadgeLimit.Unlimited];
    const storeBadge: StoreBadge = {
      id,
      status: BadgeStatus.APPROVED,
      ...badge,
      // Badges have a transparent background, so their URL must not contain the hash of a blurred placeholder.
      url: media(`badges/${id}.webp`).replace(/#.*/, ''),
      limit: kind,
      limitCount,
    };
    const { id: _, ...document } = storeBadge;
    documents.set(`badges/${id}`, document);
    holders?.split(' ').forEach((userId, assignedCount) => {
      const earnedAt = at(-(60 - 5 * i - 2 * assignedCount) * DAY);
      giveBadge(documents, { ...storeBadge, assignedCount }, userId, earnedAt);
    });
  });
};
