import type { Market } from '@backend/market';
import { seedComments } from './comments';
import { seedListings } from './products';
import { createSeeding, type SeedOptions } from './seeding';
import { seedSellers } from './sellers';
import { seedLiveShows } from './shows';

/** Fills an empty market. The order matters: later documents carry copies of earlier ones. */
export const seedMarket = (market: Market, options: SeedOptions) => {
  const seeding = createSeeding(market, options);
  seedSellers(seeding);
  seedListings(seeding);
  seedLiveShows(seeding);
  seedComments(seeding);
};
