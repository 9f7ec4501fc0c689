import { creditSale } from '@backend/functions/creditCompletedSales';
import { addToBalance } from '@backend/handlers/stores/payouts';
import type { Seeding } from './seeding';
import { sellers } from './sellers';

/** In dollars. What a store has earned for each day since it opened, besides the seeded orders. */
const DAILY_EARNINGS = 2.35;

export const seedPayouts = ({ documents }: Seeding) => {
  for (const { id, name, phone, age } of sellers) {
    const [firstName, lastName] = name;
    documents.update(`privateProfiles/${id}`, {
      payoutMethodBank: {
        firstName,
        lastName,
        accountNumber: `0001234567${phone}`,
        routingNumber: '110000000',
      },
    });
    addToBalance(documents, id, age * DAILY_EARNINGS);
  }
  for (const { id } of documents.list('orders')) creditSale(documents, id);
};
