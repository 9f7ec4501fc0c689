import { HOUR, type Seeding } from './seeding';

/** The first few include one on sale, one with few left, one for free and one that is sold out. */
const featuredListings: [storeId: string, listingId: string][] = [
  ['cuddlepost', 'pepper-cat'],
  ['littleorbit', 'pearl-strand'],
  ['copperkettle', 'dark-chocolate'],
  ['courtsidekicks', 'night-court'],
  ['velvethour', 'citrus-perfume'],
  ['fernstreet', 'golden-snake-plant'],
  ['lowhum', 'lagoon-speaker'],
  ['cardharbor', 'dusk-fox'],
  ['juniperandhide', 'evergreen-flap-bag'],
  ['mossandclay', 'orchard-bowl'],
  ['shutterattic', 'teal-rangefinder'],
  ['loomhouse', 'berry-hoodie'],
  ['oakandwhistle', 'berry-train'],
  ['glowroom', 'fig-candle'],
  ['sunnysiderecords', 'meadow-record'],
  ['secondminute', 'meridian-silver'],
  ['dewpoint', 'sage-cream'],
  ['paperlantern', 'leaf-atlas'],
  ['pocketarcade', 'lemon-handheld'],
  ['northfold', 'dusk-pack'],
];

/** For each event, the live shows from outside that are listed beside its own. */
const guestShows = { 'collectors-night': ['ember-night', 'sparkle-hour'] };

/** What the operators have picked for the discovery pages. */
export const seedFeatured = ({ documents, at }: Seeding) => {
  featuredListings.forEach(([storeId, listingId], position) => {
    documents.set(`featuredListings/${listingId}`, { storeId, listingId, position });
  });
  for (const [event, shows] of Object.entries(guestShows))
    shows.forEach((liveStreamId, place) => {
      documents.set(`showEvents/${event}/featuredShows/${liveStreamId}`, {
        liveStreamId,
        active: true,
        sortedAt: at(place * HOUR),
      });
    });
};
