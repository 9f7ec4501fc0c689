import { cancelOrder, refundOrder } from '@backend/handlers/orders/refunds';
import { OrderPickupStatus, ProcessingFeePayer, RefundType } from '@/domain/enums/orders';
import { DAY, type Seeding } from './seeding';
import { type Purchase, seedOrder } from './seedOrder';

const regulars = ['wren', 'june', 'devika', 'felix', 'zola'];
const plush = ['barnaby-bear', 'clover-bunny', 'pepper-cat', 'puddle-frog'];
/** Together with the other orders, more than the first page of a list can show. */
const OLD_ORDERS = 14;

/** Mia's store has orders of many kinds and statuses. Except for the old ones, most are Ada's. */
export const seedOrderBook = (seeding: Seeding) => {
  const { documents, at } = seeding;
  const sell = (product: string, daysAgo: number, more?: Partial<Purchase>) =>
    seedOrder(seeding, { buyer: 'ada', seller: 'cuddlepost', product, daysAgo, ...more }).orderId;

  for (let age = OLD_ORDERS; age > 0; age--)
    sell(plush[age % plush.length] ?? '', 18 + age * 4, { buyer: regulars[age % regulars.length] });

  cancelOrder(documents, sell('puddle-frog', 16), {
    reason: 'The last frog had already left.',
    processingFeePayer: ProcessingFeePayer.Kestrix,
    createdAt: at(-15.8 * DAY),
  });
  refundOrder(documents, sell('clover-bunny', 12, { quantity: 3 }), {
    types: [RefundType.LISTING],
    units: 1,
    withShipping: false,
    reason: 'One ear was sewn on backwards.',
    processingFeePayer: ProcessingFeePayer.Seller,
    createdAt: at(-5 * DAY),
  });
  sell('pepper-cat', 9, { buyer: 'devika', giftTo: 'ada' });
  sell('barnaby-bear', 7, { giftTo: 'wren' });
  sell('puddle-frog', 4, { way: 'supplier' });
  sell('clover-bunny', 2.99, { joins: sell('barnaby-bear', 3) });
  documents.update(`orders/${sell('clover-bunny', 2, { way: 'pickup' })}`, {
    pickupStatus: OrderPickupStatus.Packed,
  });
  sell('pepper-cat', 1, { way: 'ownShipping' });
  sell('barnaby-bear', 0.1, { way: 'pickup' });
  sell('clover-bunny', 0.02, { buyer: 'felix' });
};
