import { DAY, type Seeding } from './seeding';
import { seedOrder } from './seedOrder';
import { sellers } from './sellers';

const purchases: [buyer: string, seller: string, product: string, daysAgo: number][] = [
  ['ada', 'fernstreet', 'split-leaf-monstera', 140],
  ['ada', 'copperkettle', 'hilltop-honey', 96],
  ['ada', 'paperlantern', 'leaf-atlas', 81],
  ['ada', 'glowroom', 'reading-lamp', 60],
  ['ada', 'copperkettle', 'garden-tea', 44],
  ['ada', 'fernstreet', 'string-of-pearls', 31],
  ['ada', 'glowroom', 'fig-candle', 22],
  ['june', 'mossandclay', 'rainy-day-teapot', 45],
  ['felix', 'mossandclay', 'tall-vase', 12],
  ['wren', 'mossandclay', 'midnight-mug', 1],
  ['tomas', 'mossandclay', 'orchard-bowl', 0.4],
];
/** How many days ago the sellers last looked at their orders. */
const LAST_LOOK = 3;

export const seedPurchases = (seeding: Seeding) => {
  for (const [buyer, seller, product, daysAgo] of purchases)
    seedOrder(seeding, { buyer, seller, product, daysAgo });
  for (const { id } of sellers)
    seeding.documents.update(`privateProfiles/${id}`, {
      startDateToCountNewOrders: seeding.at(-LAST_LOOK * DAY),
    });
};
