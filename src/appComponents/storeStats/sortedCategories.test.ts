import { Timestamp } from '@/wire/values';
import { sortedCategories } from './sortedCategories';

test("a store's numbered categories go before those that only have a date", () => {
  const chosen = (id: string, order: object) =>
    ({ id, ...order }) as Parameters<typeof sortedCategories>[0][0];
  const categories = [
    chosen('newer', { createdAt: Timestamp.fromMillis(2_000) }),
    chosen('second', { sequenceNo: 2, createdAt: Timestamp.fromMillis(1) }),
    chosen('older', { createdAt: Timestamp.fromMillis(1_000) }),
    chosen('first', { sequenceNo: 1 }),
  ];
  expect(sortedCategories(categories).map(({ id }) => id)).toEqual(['first', 'second', 'older', 'newer']);
});
