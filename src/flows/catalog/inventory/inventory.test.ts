import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import type { Listing } from '@/domain/listing/Listing';
import { provideCloud } from '@/services/cloud';
import { deleteInventoryFilter, inventoryFiltersQuery, saveInventoryFilter } from './inventoryFilters';
import { inventoryGrid } from './inventoryGrid';
import { withEdits } from './withEdits';

const hub = createHub();
const window = provideCloud(openClient(hub));

test('a search is kept once, and comes first when it is kept again', async () => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ines'));
  const kept = async () => (await inventoryFiltersQuery('ines').get()).docs.map((doc) => doc.data()?.filter);
  const clock = jest.spyOn(Date, 'now');
  for (const [minute, text] of ['mug', 'Mug', 'vase', 'mug'].entries()) {
    clock.mockReturnValue(minute * 60_000);
    await saveInventoryFilter('ines', text);
  }
  clock.mockRestore();
  expect(await kept()).toEqual(['mug', 'vase', 'Mug']);
  const [first] = (await inventoryFiltersQuery('ines').get()).docs;
  await deleteInventoryFilter('ines', first?.id ?? '');
  expect(await kept()).toEqual(['vase', 'Mug']);
});

test('what was saved here shows at once, over older answers of the search', () => {
  const listing = (id: string, name = id) => ({ id, name }) as Listing;
  const edits = new Map([
    ['mug', listing('mug', 'Better mug')],
    ['new', listing('new', 'Newer')],
    ['vase', null],
  ]);
  const names = (found: string[]) =>
    withEdits(
      found.map((id) => listing(id)),
      [listing('new')],
      edits,
    ).map(({ name }) => name);
  expect(names(['mug', 'vase', 'bowl'])).toEqual(['Newer', 'Better mug', 'bowl']);
  expect(names(['bowl', 'new'])).toEqual(['bowl', 'Newer']);
});

test.each([
  [390, true, 3],
  [760, true, 5],
  [900, false, 5],
  [1366, false, 4],
])('a screen %i wide (phone: %s) has %i columns', (width, isMobile, columns) => {
  expect(inventoryGrid(width, isMobile, (units) => units).numColumns).toBe(columns);
});
