import { forgetUnstoredId, storedId } from './storedId';

jest.mock('expo-crypto', () => ({ randomUUID: () => `id-${Math.random()}` }));

test('two simultaneous first calls get the same ID, which is then kept', async () => {
  const kept = new Map<string, string>();
  const store = {
    getItem: async (key: string) => kept.get(key) ?? null,
    setItem: async (key: string, value: string) => void kept.set(key, value),
  };
  const [first, second] = await Promise.all([storedId(store, 'device'), storedId(store, 'device')]);
  expect(first).toEqual({ id: expect.stringContaining('id-'), isNew: true });
  expect(second).toEqual(first);
  expect(await storedId(store, 'device')).toEqual({ id: first.id, isNew: false });
});

test("an ID that can't be stored is kept in memory until it is forgotten", async () => {
  const full = { getItem: async () => null, setItem: () => Promise.reject(new Error('QuotaExceededError')) };
  const { id } = await storedId(full, 'session');
  expect(await storedId(full, 'session')).toEqual({ id, isNew: false });
  forgetUnstoredId('session');
  expect((await storedId(full, 'session')).id).not.toBe(id);
});
