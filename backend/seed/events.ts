/*
 * Writes the marketplace's events with their stores, time slots and tickets, the forms with which
 * sellers apply for a place, and the single page that welcomes new users. Nearly everything about
 * an event lies in collections below its own document, and its id ties them together. seedEvents
 * copies store documents into the event, so the stores have to be seeded before it. Times are
 * given in days from now and can be fractions.
 */
import type { Promotion } from '@/domain/show/Promotion';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { DAY, HOUR, hasMedia, type Seeding, type Stored } from './seeding';

interface Event {
  /**
   * Also serves as the event's URL code, as the name of its two background pictures and as the
   * start of its guest group's name, so renaming it means renaming the pictures too.
   */
  id: string;
  name: string;
  /**
   * The order counts: it becomes the position of each featured store, and the first store with a
   * film supplies the preview video.
   */
  stores: string[];
  /** The start and the end, in days from now. */
  from: number;
  to: number;
  /** The time slots in which sellers can hold their shows, in days from now. */
  rows: [id: string, name: string, from: number, to: number][];
  /**
   * Having a ticket at all closes the event to the general user group. The picture is the name of
   * a product picture, without its extension.
   */
  tickets?: [id: string, name: string, price: number, picture: string, quantity?: number][];
}

/**
 * One event is under way at seeding and needs no ticket. The other begins 0.1 days, or 2.4 hours,
 * from now and needs one.
 */
const events: Event[] = [
  {
    id: 'makers-market',
    name: 'Makers Market',
    stores: ['mossandclay', 'littleorbit', 'glowroom', 'oakandwhistle', 'juniperandhide'],
    from: -1,
    to: 6,
    rows: [
      ['opening', 'Opening stalls', -1, 1.5],
      ['weekend', 'Weekend stalls', 1.5, 6],
    ],
  },
  {
    id: 'collectors-night',
    name: 'Collectors Night',
    stores: ['cardharbor', 'pocketarcade', 'sunnysiderecords', 'shutterattic'],
    from: 0.1,
    to: 3,
    rows: [['collectors', 'The collectors’ table', 0.1, 3]],
    tickets: [
      ['seat', 'A seat for both evenings', 5, 'lantern-fox'],
      ['front-row', 'Front row, with a booster pack', 12, 'tides-booster', 40],
    ],
  },
];

export const seedEvents = ({ documents, at, media }: Seeding) => {
  // The place in the table sets sortedAt one hour apart, which gives the events distinct sort keys
  // in table order.
  events.forEach(({ id, name, stores, from, to, rows, tickets = [] }, place) => {
    const path = `showEvents/${id}`;
    // Finds the first store whose film exists among the media. If none has one, reel stays
    // undefined and so does the preview URL, instead of pointing to a missing file.
    const reel = stores.map((store) => `films/${store}.mp4`).find(hasMedia);
    documents.set(path, {
      name,
      urlCode: id,
      active: true,
      isClosed: false,
      backgroundURL: media(`events/${id}.webp`),
      verticalBackgroundURL: media(`events/${id}-tall.webp`),
      previewVideoURL: reel && media(reel),
      // The user groups that may enter. Buying a ticket adds the buyer to the event's own group.
      userGroupIds: tickets.length ? [`${id}-guests`] : ['GENERAL_USER_GROUP_ID'],
      sellerUserGroupIds: ['GENERAL_USER_GROUP_ID'],
      startedAfter: at(from * DAY),
      endedBefore: at(to * DAY),
      sortedAt: at(place * HOUR),
      createdAt: at(-20 * DAY),
    } satisfies Stored<ShowEvent>);
    // Each entry holds a copy of the store as it is now, so later changes to the store document do
    // not reach it by themselves.
    stores.forEach((userId, position) => {
      const store = { id: userId, ...documents.get(`stores/${userId}`) };
      documents.set(`${path}/featuredStores/${userId}`, { userId, position, store });
    });
    for (const [row, title, opens, closes] of rows)
      documents.set(`${path}/templates/${row}`, {
        name: title,
        startedAfter: at(opens * DAY),
        endedBefore: at(closes * DAY),
      });
    tickets.forEach(([ticket, title, price, picture, quantity], i) => {
      // The group has to be spelled exactly as in the event's userGroupIds, since that match is
      // what lets a ticket holder in. A ticket without a quantity, such as "seat", is written with
      // undefined there.
      documents.set(`${path}/tickets/${ticket}`, {
        name: title,
        price,
        quantity,
        defaultImage: media(`products/${picture}.webp`),
        active: true,
        userGroupId: `${id}-guests`,
        sortedAt: at(i * HOUR),
        createdAt: at(-20 * DAY),
      });
    });
  });
};

/**
 * Keyed by event id, which has to match an entry in the events table. The descriptions contain
 * Markdown, so their blank lines and list marks are part of the content, and indenting them would
 * change the text.
 */
const applications: Record<string, { id: string; name: string; image: string; description: string }[]> = {
  'makers-market': [
    {
      id: 'stall',
      name: 'A stall of your own',
      image: 'events/makers-market',
      description: `Thirty minutes on air, between two makers who send you their viewers.

**What we ask of you**

- You make what you sell, or know who does.
- Ten pieces or more, ready to ship.
- A table, a lamp and a steady connection.

We answer within two days. Questions first? Read the [seller handbook](https://market.example/sellers).`,
    },
    {
      id: 'workshop',
      name: 'A workshop',
      image: 'products/speckled-mug-in-hands',
      description: `Show how it is done! An hour, one piece from start to finish, and *all* questions answered.

1. Tell us what you will make.
2. We plan the hour with you.
3. You go on air.`,
    },
  ],
};

/**
 * The id is taken out because it names the document, and the image because its short path is
 * replaced by a full media URL. The remaining fields are stored unchanged.
 */
export const seedEventApplications = ({ documents, media }: Seeding) => {
  for (const [event, templates] of Object.entries(applications))
    for (const { id, image, ...template } of templates)
      documents.set(`showEvents/${event}/sellerApplicationsTemplates/${id}`, {
        ...template,
        image: media(`${image}.webp`),
        active: true,
      });
};

/** The marketplace's page for new users. */
export const seedPromotion = ({ documents, media }: Seeding) =>
  documents.set('appGlobal/welcome', {
    title: 'Welcome to the market',
    enabled: true,
    avatar: media('products/market-tote.webp'),
    coverImage: media('events/welcome.webp'),
    video: media('films/welcome.mp4'),
  } satisfies Stored<Promotion>);
