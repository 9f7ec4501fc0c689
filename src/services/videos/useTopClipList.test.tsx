import { act, renderHook } from '@testing-library/react-native';
import { useTopClipList } from './useTopClipList';

test('an odd clip takes neither the others from a list nor the time of whoever draws it', async () => {
  const products = Array.from({ length: 20_000 }, (_, id) => ({ id, name: 'Mug' }));
  const made = [{ products: { a: 1 } }, { profile: 'x' }, { profile: { firstName: { a: 1 } } }, { products }];
  const items = made.map((fields, id) => ({
    metaIdentifier: `c${id}`,
    metaData: { status: 'processed', ...fields },
  }));
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify({ items })));
  const { result } = renderHook(() => useTopClipList());
  await act(async () => {});
  expect(result.current.data.map(({ id }) => id)).toEqual(['c3']);
  expect(result.current.data[0]?.listings?.length).toBeLessThan(100);
});
