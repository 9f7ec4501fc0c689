import { act, renderHook } from '@testing-library/react-native';
import { useTopClipList } from './useTopClipList';

const answerWith = (...pages: object[]) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(JSON.stringify(pages.shift())));

test('invalid clips are left out of a list, and a clip with very many products keeps only some of them', async () => {
  const products = Array.from({ length: 20_000 }, (_, id) => ({ id, name: 'Mug' }));
  const made = [{ products: { a: 1 } }, { profile: 'x' }, { profile: { firstName: { a: 1 } } }, { products }];
  const items = made.map((fields, id) => ({
    metaIdentifier: `c${id}`,
    metaData: { status: 'processed', ...fields },
  }));
  answerWith({ items: [...items, { metaIdentifier: 'bare' }, null] });
  const { result } = renderHook(() => useTopClipList());
  await act(async () => {});
  expect(result.current.data.map(({ id }) => id)).toEqual(['c3']);
  expect(result.current.data[0]?.listings?.length).toBeLessThan(100);
});

test('the list loads the next page if a page has no clip that can be shown', async () => {
  const clip = { metaIdentifier: 'good', metaData: { status: 'processed' } };
  answerWith({ items: [{ metaIdentifier: 'odd' }], lastEvaluatedKey: 'odd' }, { items: [clip] });
  const { result } = renderHook(() => useTopClipList());
  await act(async () => {});
  expect(result.current.data.map(({ id }) => id)).toEqual(['good']);
});
