import type { Seeding } from './seeding';
import { sellers } from './sellers';

/** Sellers whose buyers may come by. */
const withPickup = ['cuddlepost', 'courtsidekicks', 'fernstreet'];

/** Every seller may go on air from a browser, since that is where the local market is mostly seen. */
export const seedHosts = ({ documents }: Seeding) => {
  for (const { id } of sellers) {
    documents.update(`privateProfiles/${id}`, { shouldStartShowByWeb: true });
    documents.update(`readonlyProfiles/${id}`, {
      features: { streaming: true, pickup: withPickup.includes(id) },
    });
  }
};
