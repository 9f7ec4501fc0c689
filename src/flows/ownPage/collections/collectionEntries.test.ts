import { joinCollection } from './collectionEntries';

const order = (id: string, sellerId = 'moss') => {
  const [listingId = ''] = id;
  return { id, sellerId, listingId, listingSnapshot: { id: listingId, name: listingId } };
};

test.each([
  [
    'a listing that was bought twice appears once, at its first position',
    [],
    ['a1', 'b1', 'a2'],
    false,
    ['a2', 'b1'],
  ],
  ['a refresh of the first page keeps the later pages', ['a1', 'b1'], ['a1'], false, ['a1', 'b1']],
  ['the next page is added at the end', ['a1'], ['a1', 'c1'], false, ['a1', 'c1']],
  ['a new purchase is added in front', ['a1', 'b1'], ['c1', 'b2', 'a1'], true, ['c1', 'a1', 'b2']],
])('%s', (_, before, rows, inFront, after) => {
  const entries = joinCollection(
    before.map((id) => order(id)),
    rows.map((id) => order(id)),
    inFront,
  );
  expect(entries.map(({ id }) => id)).toEqual(after);
});

test('listings of two sellers stay separate even if their IDs are the same', () => {
  expect(joinCollection([order('a1')], [order('a2', 'kicks')])).toHaveLength(2);
});
