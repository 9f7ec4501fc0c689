import { openClouds } from '@backend/hub/contract/clouds';
import { deleteApp, getApps } from 'firebase/app';
import type { Cloud, CollectionRef, Query } from '@/services/cloud/cloud';

/** A query and the ids that it finds, in order. */
type Case = [
  name: string,
  build: (shows: CollectionRef, cloud: Cloud) => Query | Promise<Query>,
  ids: string[],
];

const snapshotOf = async (query: Query, index: number) => {
  const snapshot = (await query.get()).docs[index];
  if (!snapshot) throw new Error(`No document ${index}`);
  return snapshot;
};

const cases: Case[] = [
  ['can filter by a nested field', (shows) => shows.where('status.finished', '==', true), ['b', 'd']],
  [
    'with a range leaves out values of other types and missing fields',
    (shows) => shows.where('price', '>=', 2),
    ['c', 'b'],
  ],
  ['can filter with "<"', (shows) => shows.where('price', '<', 5), ['a', 'c']],
  ['can compare strings with "<="', (shows) => shows.where('price', '<=', 'text'), ['d']],
  [
    'can filter by a timestamp',
    (shows, cloud) => shows.where('startsAt', '>', cloud.Timestamp.fromMillis(1000)),
    ['b'],
  ],
  ['accepts a Date for a timestamp', (shows) => shows.where('startsAt', '==', new Date(2000)), ['b']],
  ['for null leaves out documents without the field', (shows) => shows.where('startsAt', '==', null), ['c']],
  ['can filter with "in"', (shows) => shows.where('price', 'in', [1, 5, 77]), ['a', 'b']],
  ['can filter with "array-contains"', (shows) => shows.where('tags', 'array-contains', 'x'), ['a', 'b']],
  ['with "==" does not search inside arrays', (shows) => shows.where('tags', '==', 'x'), []],
  [
    'can compare a whole map with "=="',
    (shows) => shows.where('status', '==', { finished: true }),
    ['b', 'd'],
  ],
  [
    'can filter by document ID',
    (shows, cloud) => shows.where(cloud.documentIdPath, 'in', ['d', 'a', 'zz']),
    ['a', 'd'],
  ],
  [
    'can sort by document ID in descending order',
    (shows, cloud) => shows.orderBy(cloud.documentIdPath, 'desc').limit(2),
    ['d', 'c'],
  ],
  [
    'can sort by a field that contains both numbers and strings',
    (shows) => shows.orderBy('price', 'desc'),
    ['d', 'b', 'c', 'a'],
  ],
  [
    'can sort by two fields',
    (shows) => shows.orderBy('status.finished', 'desc').orderBy('price'),
    ['b', 'd', 'a'],
  ],
  [
    'can combine a range with a descending order and a limit',
    (shows) => shows.where('price', '>', 0).orderBy('price', 'desc').limit(2),
    ['b', 'c'],
  ],
  [
    'can start after a document',
    async (shows) => shows.orderBy('price').startAfter(await snapshotOf(shows.orderBy('price'), 1)),
    ['b', 'd'],
  ],
  [
    'can end before a document',
    async (shows) => shows.orderBy('price').endBefore(await snapshotOf(shows.orderBy('price'), 2)),
    ['a', 'c'],
  ],
  [
    'can start after a document in the default order',
    async (shows) => shows.startAfter(await snapshotOf(shows, 1)).limit(1),
    ['c'],
  ],
  ['returns an empty result if nothing matches', (shows) => shows.where('price', '==', 'none'), []],
];

afterAll(() => Promise.all(getApps().map(deleteApp)));

describe.each(Object.entries(openClouds))('%s', (name, open) => {
  let cloud: Cloud;
  let shows: CollectionRef;
  /** Doesn't wait for the write: offline, its promise never settles. */
  const put = (id: string, data: object, options?: { merge?: boolean }) =>
    void shows.doc(id).set(data, options);

  beforeAll(async () => {
    cloud = await open();
    shows = cloud.firestore().collection('privateProfiles/mia/shows');
    const at = cloud.Timestamp.fromMillis;
    put('a', { price: 1, status: { finished: false, kept: 1 }, tags: ['x', 'y'], startsAt: at(1000) });
    put('b', { price: 5, status: { finished: true }, tags: ['x'], startsAt: at(2000) });
    put('c', { price: 2, startsAt: null, left: undefined });
    put('d', { price: 'text', status: { finished: true } });
  });

  test.each(cases)('a query %s', async (_case, build, ids) => {
    const reading = (await build(shows, cloud)).get();
    // Without a connection, a query that finds nothing fails: the server may have documents.
    if (name === 'firebase offline' && !ids.length)
      return expect(reading).rejects.toMatchObject({ code: 'unavailable' });
    const { docs, size } = await reading;
    expect(docs.map(({ id }) => id)).toEqual(ids);
    expect(size).toBe(ids.length);
  });

  test('merges data, deletes fields and updates nested fields', async () => {
    const ref = shows.doc('merged');
    put('merged', { status: { finished: false, kept: 1 }, title: 'Old' });
    put('merged', { status: { finished: cloud.fieldValueDelete, more: 2 }, empty: {} }, { merge: true });
    void ref.update({ 'status.kept': 3, title: cloud.fieldValueDelete });
    expect((await ref.get()).data()).toEqual({ status: { kept: 3, more: 2 }, empty: {} });
    void ref.delete();
  });

  test('keeps the names of fields, even if they begin with "$"', async () => {
    const prices = { $time: [1, 2], $marker: 'now', $$: 5, inner: { $us: 20 } };
    put('priced', prices);
    expect((await shows.doc('priced').get()).data()).toEqual(prices);
    void shows.doc('priced').delete();
  });

  test('shows a local write immediately, marked as pending and without the server timestamp', async () => {
    const ref = shows.doc('new');
    const first = new Promise((resolve) => {
      const stop = ref.onSnapshot((snapshot) => {
        if (!snapshot.exists) return;
        stop();
        resolve({ pending: snapshot.metadata.hasPendingWrites, data: snapshot.data() });
      });
    });
    put('new', { createdAt: cloud.serverNow });
    expect(await first).toEqual({ pending: true, data: { createdAt: null } });
    void ref.delete();
  });

  test('sorts a local write that still lacks its server timestamp as the latest', async () => {
    const newest = shows.orderBy('startsAt', 'desc').limit(2);
    const first = new Promise((resolve) => {
      const stop = newest.onSnapshot(({ docs }) => {
        if (docs[0]?.id !== 'newest') return;
        stop();
        resolve(docs.map(({ id }) => id));
      });
    });
    put('newest', { startsAt: cloud.serverNow });
    expect(await first).toEqual(['newest', 'b']);
    void shows.doc('newest').delete();
  });

  test('treats queries with the same conditions as equal', () => {
    const byPrice = (price: number) => shows.where('price', '==', price).limit(3);
    expect(byPrice(1).isEqual(byPrice(1))).toBe(true);
    expect(byPrice(1).isEqual(byPrice(2))).toBe(false);
  });

  test('keeps a document id with slashes or dots inside its collection', async () => {
    for (const id of ['a/inner/x', '', '.', '..', 'a/b']) {
      const ref = shows.doc(id);
      expect(ref.path.split('/')).toHaveLength(4);
      expect(ref.path.startsWith('privateProfiles/mia/shows/')).toBe(true);
    }
    expect(() => cloud.firestore().doc('privateProfiles/mia/shows')).toThrow();
  });

  test('returns documents from the cache only if they were read before', async () => {
    await shows.doc('a').get();
    expect((await shows.doc('a').get({ source: 'cache' })).get('price')).toBe(1);
    await expect(shows.doc('never-read').get({ source: 'cache' })).rejects.toMatchObject({
      code: 'unavailable',
    });
    expect((await shows.where('price', '==', 1).get({ source: 'cache' })).metadata.fromCache).toBe(true);
  });
});
