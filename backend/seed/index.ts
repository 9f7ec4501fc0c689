import type { Market } from '@backend/market';
import { seedCards } from './cards';
import { seedCategories } from './categories';
import { seedClips } from './clips';
import { seedComments } from './comments';
import { seedEvents, seedPromotion } from './events';
import { seedFollows } from './follows';
import { seedHosts } from './hosts';
import { seedLinks } from './links';
import { seedBuyers } from './people';
import { seedListings } from './products';
import { seedPublicConfig } from './publicConfig';
import { seedReviews } from './reviews';
import { createSeeding, type SeedOptions } from './seeding';
import { seedSellers } from './sellers';
import { seedShows } from './shows';
import { seedWatchLists } from './watchLists';

/** Fills an empty market. The order matters: later documents carry copies of earlier ones. */
export const seedMarket = (market: Market, options: SeedOptions) => {
  const seeding = createSeeding(market, options);
  seedPublicConfig(seeding);
  seedCategories(seeding);
  seedBuyers(seeding);
  seedSellers(seeding);
  seedListings(seeding);
  seedHosts(seeding);
  seedShows(seeding);
  seedEvents(seeding);
  seedPromotion(seeding);
  seedComments(seeding);
  seedFollows(seeding);
  seedWatchLists(seeding);
  seedLinks(seeding);
  seedCards(seeding);
  seedClips(seeding);
  seedReviews(seeding);
};
