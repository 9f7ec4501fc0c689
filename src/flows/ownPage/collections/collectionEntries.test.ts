import { joinCollection } from './collectionEntries';

const order = (id: string, sellerId = 'moss') => {
  const [listingId = ''] = id;
  return { id, sellerId, listingId, listingSnapshot: { id: listingId, name: listingId } };
};

test.each([
  ['a listing bought twice shows once, where it first stood', [], ['a1', 'b1', 'a2'], false, ['a2', 'b1']],
  ['a refresh of the first page keeps the pages after it', ['a1', 'b1'], ['a1'], false, ['a1', 'b1']],
  ['the next page goes behind', ['a1'], ['a1', 'c1'], false, ['a1', 'c1']],
  ['a purchase goes in front', ['a1', 'b1'], ['c1', 'b2', 'a1'], true, ['c1', 'a1', 'b2']],
])('%s', (_, before, rows, inFront, after) => {
  const entries = joinCollection(
    before.map((id) => order(id)),
    rows.map((id) => order(id)),
    inFront,
  );
  expect(entries.map(({ id }) => id)).toEqual(after);
});

test('two sellers may call their listings alike', () => {
  expect(joinCollection([order('a1')], [order('a2', 'kicks')])).toHaveLength(2);
});
