import { listingOf, products } from './products';
import { MINUTE, type Seeding } from './seeding';

interface LiveShow {
  id: string;
  seller: string;
  title: string;
  /** Minutes on air so far. */
  minutes: number;
}

export const liveShows: LiveShow[] = [
  { id: 'kiln-opening', seller: 'mossandclay', title: 'Kiln opening: spring glazes', minutes: 34 },
  { id: 'friday-drop', seller: 'courtsidekicks', title: 'The Friday drop, sizes 5 to 13', minutes: 12 },
  { id: 'ember-night', seller: 'cardharbor', title: 'Tides of Ember: we open a case', minutes: 51 },
];

export const seedLiveShows = (seeding: Seeding) => {
  const { documents, at, profile } = seeding;
  for (const { id, seller, title, minutes } of liveShows) {
    documents.set(`liveStreams/${id}`, {
      title,
      permission: 'all',
      shippingMode: ['shipping'],
      createdAt: at(-minutes * MINUTE),
      startedAt: at(-minutes * MINUTE),
      primary: {
        userId: seller,
        profile: profile(seller),
        // The video layer draws a host of its own for such a device.
        device: `demo-${seller}`,
        lastConnect: at(-minutes * MINUTE),
        status: { initialized: true, finished: false, aborted: false },
      },
    });
    for (const product of products.filter((one) => one.seller === seller))
      documents.set(`liveStreams/${id}/listings/${product.id}`, listingOf(seeding, product));
  }
};
