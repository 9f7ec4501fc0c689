import { creditSale } from '@backend/functions/creditCompletedSales';
import { addToBalance } from '@backend/handlers/stores/payouts';
import type { Seeding } from './seeding';
import { sellers } from './sellers';

/** What a store has earned on each day before the seeded orders, in dollars. */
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
