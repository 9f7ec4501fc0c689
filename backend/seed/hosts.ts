import type { Seeding } from './seeding';
import { sellers } from './sellers';

const withPickup = ['cuddlepost', 'courtsidekicks', 'fernstreet'];

/** Lets every seller go live from a browser, as the local backend is mostly used with one. */
export const seedHosts = ({ documents }: Seeding) => {
  for (const { id } of sellers) {
    documents.update(`privateProfiles/${id}`, { shouldStartShowByWeb: true });
    documents.update(`readonlyProfiles/${id}`, {
      features: { streaming: true, pickup: withPickup.includes(id) },
    });
  }
};
