import { findGiveaway, giveawayComment } from '@backend/handlers/giveaways/giveawaySteps';
import { type ShowParams, showOf, sourceOf } from '@backend/handlers/giveaways/showParams';
import { sellerOfShow } from '@backend/handlers/shows/hosting';
import type { GiveawayCriteria } from '@/api/enums/shows';
import type { GiveawayItemStatus } from '@/domain/enums/giveaways';
import type { GiveawayEntrantDocument } from '@/domain/giveaway/GiveawayEntrant';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import type { Listing } from '@/domain/listing/Listing';
import { DAY, MINUTE, type Seeding, type Stored } from './seeding';

interface SeededGiveaway {
  show: ShowParams;
  title: string;
  description?: string;
  product: string;
  /** Milliseconds since it began. */
  age: number;
  /** No seeded giveaway waits for its winner's answer: the prize would open automatically in the winner's window. */
  status: Exclude<GiveawayItemStatus, 'sellerPickedWinner'>;
  criteria?: GiveawayCriteria[];
  entrants: string[];
  /** The winner has accepted the prize if the giveaway is finished, and declined it otherwise. */
  winner?: string;
}

const giveaways: Record<string, SeededGiveaway> = {
  'pearls-for-one': {
    show: { liveStreamId: 'sparkle-hour' },
    title: 'Pearls for one of you',
    description:
      'A thank-you for our first hundred shows. One entry each, and I draw before we say good night.',
    product: 'pearl-strand',
    age: 7 * MINUTE,
    status: 'created',
    entrants: ['devika', 'hana', 'zola', 'june'],
  },
  'first-out-of-the-kiln': {
    show: { liveStreamId: 'kiln-opening' },
    title: 'First out of the kiln',
    product: 'midnight-mug',
    age: 30 * MINUTE,
    status: 'finished',
    entrants: ['ada', 'felix', 'june', 'wren'],
    winner: 'felix',
  },
  'name-the-glaze': {
    show: { upcomingShowId: 'glaze-your-own' },
    title: 'Spread the word, win the vase',
    product: 'tall-vase',
    age: 1 * DAY,
    status: 'winnerDeclined',
    criteria: ['ShareToEnter'],
    entrants: ['ada', 'hana', 'marcus'],
    winner: 'marcus',
  },
  'something-to-read-by': {
    show: { upcomingShowId: 'glow-evening' },
    title: 'Something to read by',
    product: 'fig-candle',
    age: 3 * DAY,
    status: 'finished',
    entrants: ['ada', 'devika', 'marcus', 'olu', 'tomas'],
    winner: 'olu',
  },
  'bowl-forty-one': {
    show: { liveStreamId: 'bowl-marathon' },
    title: 'Bowl forty-one',
    product: 'orchard-bowl',
    age: 12 * DAY - 80 * MINUTE,
    status: 'canceled',
    entrants: ['ada', 'june'],
  },
};

export const seedGiveaways = ({ documents, at, profile }: Seeding) => {
  for (const [id, giveaway] of Object.entries(giveaways)) {
    const { title, description, product, age, status, criteria = [], entrants, winner } = giveaway;
    const show = showOf(giveaway.show);
    const path = `${show}/giveawayItems/${id}`;
    const sellerId = sellerOfShow(documents, show);
    const listing: Listing = { ...documents.get(`stores/${sellerId}/listings/${product}`), id: product };
    documents.set(path, {
      status,
      title,
      description: description ?? listing.description,
      coverImages: [listing.defaultImage ?? '', ...(listing.extraImages ?? [])],
      listing,
      listingId: product,
      variantId: listing.variants?.[0]?.id,
      quantity: 1,
      criteria,
      sellerId,
      seller: profile(sellerId),
      totalEntrants: entrants.length,
      source: sourceOf(giveaway.show),
      createdAt: at(-age),
      latestWinnerId: winner,
    } satisfies Stored<GiveawayItem> & { latestWinnerId?: string });
    const answer = status === 'finished' ? 'confirm' : 'reject';
    entrants.forEach((userId, turn) => {
      documents.set(`${path}/entrants/${userId}`, {
        profile: profile(userId),
        joinedAt: at((turn + 1) * MINUTE - age),
        isWinner: userId === winner,
        status: userId === winner ? answer : undefined,
      } satisfies GiveawayEntrantDocument);
    });
    if (status === 'created')
      documents.set(`${show}/comments/${id}`, {
        ...giveawayComment(documents, findGiveaway(documents, show, id), 'created'),
        visibility: 'all',
        createdAt: at(-age),
      });
  }
};
