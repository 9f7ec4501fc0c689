import { publicPickupAddress } from '@backend/handlers/stores/pickupAddresses';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { categorize } from './categories';
import { listingOf, products } from './products';
import { DAY, HOUR, hasMedia, MINUTE, type Seeding, type Stored } from './seeding';
import { sellers } from './sellers';

interface Show {
  /** Also the name of its cover. */
  id: string;
  seller: string;
  title: string;
  event?: string;
}
interface LiveShow extends Show {
  /** Minutes on air so far. */
  minutes: number;
  viewers: number;
  pickup?: boolean;
  /** Who may watch: the owners of the host's tokens, or the host's patrons. */
  gate?: 'nft' | 'patreon';
  /** A running auction without a time limit. Its bids start with the lowest one. */
  auction?: { product: string; from: number; bids: [user: string, price: number][] };
}
interface AnnouncedShow extends Show {
  /** Milliseconds until it starts. */
  startsIn: number;
  followersOnly?: boolean;
}
interface FinishedShow extends Show {
  daysAgo: number;
  minutes: number;
}

export const liveShows: LiveShow[] = [
  {
    id: 'kiln-opening',
    seller: 'mossandclay',
    title: 'Kiln opening: what survived?',
    event: 'makers-market',
    minutes: 34,
    viewers: 86,
  },
  {
    id: 'new-drop',
    seller: 'courtsidekicks',
    title: 'The new drop, sizes 6 to 12',
    minutes: 12,
    viewers: 214,
    pickup: true,
  },
  {
    id: 'ember-night',
    seller: 'cardharbor',
    title: 'Tides of Ember: we open a case',
    minutes: 51,
    viewers: 327,
    auction: {
      product: 'ember-drake',
      from: 20,
      bids: [
        ['tomas', 22],
        ['wren', 25],
        ['marcus', 28],
        ['wren', 31],
      ],
    },
  },
  {
    id: 'plant-clinic',
    seller: 'fernstreet',
    title: 'Plant clinic: show me your leaves',
    minutes: 26,
    viewers: 64,
  },
  {
    id: 'sparkle-hour',
    seller: 'littleorbit',
    title: 'Sparkle hour: rings up close',
    event: 'makers-market',
    minutes: 8,
    viewers: 41,
  },
  {
    id: 'denim-hour',
    seller: 'loomhouse',
    title: 'Denim hour: try-on and sizing',
    minutes: 43,
    viewers: 152,
  },
  {
    id: 'robot-club',
    seller: 'pocketarcade',
    title: 'Robot club: owners play first',
    minutes: 19,
    viewers: 23,
    gate: 'nft',
  },
  {
    id: 'second-pot',
    seller: 'copperkettle',
    title: 'The second pot, for members',
    minutes: 15,
    viewers: 17,
    gate: 'patreon',
  },
];

export const upcomingShows: AnnouncedShow[] = [
  {
    id: 'barnaby-and-friends',
    seller: 'cuddlepost',
    title: 'Barnaby and friends move out',
    startsIn: 50 * MINUTE,
  },
  {
    id: 'vinyl-supper',
    seller: 'sunnysiderecords',
    title: 'Vinyl supper: side A, then soup',
    event: 'collectors-night',
    startsIn: 2.5 * HOUR,
  },
  {
    id: 'glow-evening',
    seller: 'glowroom',
    title: 'Glow evening: new scents',
    event: 'makers-market',
    startsIn: 4 * HOUR,
  },
  { id: 'skin-talk', seller: 'dewpoint', title: 'Skin talk: ask me anything', startsIn: 6 * HOUR },
  {
    id: 'tiny-screens',
    seller: 'pocketarcade',
    title: 'Tiny screens, big scores',
    event: 'collectors-night',
    startsIn: 1.1 * DAY,
  },
  {
    id: 'leather-care',
    seller: 'juniperandhide',
    title: 'Leather care, and three last satchels',
    startsIn: 1.3 * DAY,
  },
  {
    id: 'watch-drawer',
    seller: 'secondminute',
    title: 'The watch drawer, for friends of the shop',
    startsIn: 2 * DAY,
    followersOnly: true,
  },
  {
    id: 'first-lines',
    seller: 'paperlantern',
    title: 'First lines: we read, you choose',
    startsIn: 2.2 * DAY,
  },
  { id: 'tea-tasting', seller: 'copperkettle', title: 'Five teas, one pot', startsIn: 3.1 * DAY },
  { id: 'red-lip-class', seller: 'velvethour', title: 'Red lip class for beginners', startsIn: 4.2 * DAY },
  {
    id: 'glaze-your-own',
    seller: 'mossandclay',
    title: 'You choose the glaze',
    event: 'makers-market',
    startsIn: 5 * DAY,
  },
  { id: 'trail-gear', seller: 'northfold', title: 'What is in my trail pack', startsIn: 5.2 * DAY },
  {
    id: 'whistle-workshop',
    seller: 'oakandwhistle',
    title: 'From the workshop: painting trains',
    startsIn: 6.1 * DAY,
  },
];

export const finishedShows: FinishedShow[] = [
  {
    id: 'attic-cameras',
    seller: 'shutterattic',
    title: 'Four cameras and their stories',
    daysAgo: 1,
    minutes: 72,
  },
  { id: 'headphone-duel', seller: 'lowhum', title: 'Headphone duel: your songs', daysAgo: 2, minutes: 58 },
  { id: 'bunny-launch', seller: 'cuddlepost', title: 'Clover the Bunny says hello', daysAgo: 3, minutes: 41 },
  { id: 'atlas-night', seller: 'paperlantern', title: 'An evening with leaves', daysAgo: 4, minutes: 64 },
  { id: 'pack-party', seller: 'cardharbor', title: 'Pack party, the long one', daysAgo: 6, minutes: 133 },
  {
    id: 'runner-lab',
    seller: 'courtsidekicks',
    title: 'Runner lab: which one for you?',
    daysAgo: 8,
    minutes: 47,
  },
  { id: 'wick-and-wax', seller: 'glowroom', title: 'Wick and wax, poured live', daysAgo: 9, minutes: 55 },
  {
    id: 'bowl-marathon',
    seller: 'mossandclay',
    title: 'Forty bowls in one evening',
    daysAgo: 12,
    minutes: 96,
  },
];

const categoriesOf = (seller: string) => sellers.find(({ id }) => id === seller)?.categories ?? [];

const seedLiveStream = (
  seeding: Seeding,
  { id, seller, title, event }: Show,
  startedAgo: number,
  { finished, ...fields }: Partial<Stored<LiveStream>> & { finished: boolean },
) => {
  const { documents, at, media, profile } = seeding;
  documents.set(`liveStreams/${id}`, {
    title,
    background: media(`shows/${id}.webp`),
    permission: 'all',
    shippingMode: ['shipping'],
    eventId: event,
    // Without this, discovery lists an event's live shows only in the event.
    visibilityOfEventShowOnDiscovery: event ? true : undefined,
    createdAt: at(-startedAgo),
    startedAt: at(-startedAgo),
    primary: {
      userId: seller,
      profile: profile(seller),
      // For a device with such a name, the app draws a host instead of showing a camera.
      device: `demo-${seller}`,
      lastConnect: at(-startedAgo),
      status: { initialized: true, finished, aborted: false, available: !finished },
    },
    ...fields,
  } satisfies Stored<LiveStream>);
  for (const product of products[seller] ?? [])
    documents.set(`liveStreams/${id}/listings/${product.id}`, { ...listingOf(seeding, seller, product) });
  categorize(seeding, 'LIVE_STREAM', id, categoriesOf(seller));
};

const seedAuction = ({ documents, at, profile }: Seeding, show: string, auction: LiveShow['auction']) => {
  if (!auction) return;
  const { product, from, bids } = auction;
  const path = `liveStreams/${show}/auctions/${show}-auction`;
  documents.set(path, {
    status: 'ONGOING',
    listingId: product,
    listing: { id: product, ...documents.get(`liveStreams/${show}/listings/${product}`) },
    startingPrice: from,
    sendItemStatus: 'NONE',
    createdAt: at(-6 * MINUTE),
  });
  bids.forEach(([userId, bidPrice], i) => {
    documents.set(`${path}/bids/bid-${i + 1}`, {
      userId,
      user: profile(userId),
      bidPrice,
      isValid: true,
      isUserBlocked: false,
      createdAt: at((i - bids.length) * MINUTE),
    });
  });
};

/** Copies a show into its store's document, as the seller's current live show or the next upcoming one. */
const seedStoreShow = (
  { documents }: Seeding,
  seller: string,
  kind: 'liveStream' | 'upcomingShow',
  id: string,
) =>
  documents.update(`stores/${seller}`, {
    [kind]: { id, ...documents.get(`${kind}s/${id}`) },
    [`${kind}Id`]: id,
  });

export const seedShows = (seeding: Seeding) => {
  const { documents, at, media, profile } = seeding;
  for (const show of liveShows) {
    const { id, seller, minutes, viewers, pickup, gate, auction } = show;
    seedLiveStream(seeding, show, minutes * MINUTE, {
      finished: false,
      shippingMode: pickup ? ['shipping', 'pickup'] : ['shipping'],
      pickupAddress: pickup
        ? publicPickupAddress(documents.get(`stores/${seller}/pickupAddresses/studio`) ?? {}, 'studio')
        : undefined,
      isNftGated: gate === 'nft',
      isPatreonGated: gate === 'patreon',
    });
    documents.set(`publicLiveStreamStates/${id}`, {
      isLive: true,
      activeViewer: viewers,
      uniqViewer: Math.round(viewers * 1.6),
    });
    seedStoreShow(seeding, seller, 'liveStream', id);
    seedAuction(seeding, id, auction);
  }
  for (const show of finishedShows) {
    const startedAgo = show.daysAgo * DAY;
    seedLiveStream(seeding, show, startedAgo, {
      finished: true,
      disconnectedAt: at(show.minutes * MINUTE - startedAgo),
      masterPlaylist: media(`films/${show.id}.mp4`),
    });
    documents.update(`stores/${show.seller}`, { lastLiveStreamDate: at(-startedAgo) });
  }
  // In reverse order, so that the document of a store with several shows keeps the next one.
  for (const { id, seller, title, event, startsIn, followersOnly } of [...upcomingShows].reverse()) {
    const video = `films/${id}.mp4`;
    documents.set(`upcomingShows/${id}`, {
      title,
      coverImage: media(`shows/${id}.webp`),
      previewVideoURL: hasMedia(video) ? media(video) : undefined,
      userId: seller,
      user: profile(seller),
      available: true,
      permission: followersOnly ? 'follower' : 'all',
      eventId: event,
      startsAt: at(startsIn),
      createdAt: at(startsIn - 9 * DAY),
      updatedAt: at(startsIn - 9 * DAY),
    } satisfies Stored<UpcomingShow>);
    categorize(seeding, 'UPCOMING_SHOW', id, categoriesOf(seller));
    seedStoreShow(seeding, seller, 'upcomingShow', id);
  }
};
