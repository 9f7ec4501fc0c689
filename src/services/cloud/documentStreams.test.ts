import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { delay, filter, firstValueFrom, lastValueFrom, map, Observable, take, toArray } from 'rxjs';
import {
  cloud,
  collectionDataWithId,
  collectionDataWithIdWithoutCache,
  createObservableQuery,
  docDataWithId,
  docDataWithIdMaybe,
  docDataWithIdOrNull,
  type ObservableQuery,
  provideCloud,
  type QueryModifier,
  readDocDataOrNull,
  snapshotToDataWithId,
  wrapObservableQuery,
} from '@/services/cloud';
import { directTransport } from './local/directTransport';
import { createLocalCloud } from './local/localCloud';

interface Show {
  title: string;
}
const hub = createHub();
const shows = () => cloud.firestore().collection<Show>('liveStreams');

beforeEach(() => {
  for (const { id } of hub.documents.list('liveStreams')) hub.documents.delete(`liveStreams/${id}`);
  provideCloud(createLocalCloud(directTransport(hub)));
});

test('each stream emits its own value for a missing document, and the data once the document exists', async () => {
  const ref = shows().doc('1');
  expect(snapshotToDataWithId(await ref.get())).toEqual({ id: '1' });
  const streams: [Observable<unknown>, unknown][] = [
    [docDataWithId(ref), { id: '1' }],
    [docDataWithIdMaybe(ref), undefined],
    [docDataWithIdOrNull(ref), null],
  ];
  for (const [stream, missing] of streams) {
    const values = firstValueFrom(stream.pipe(take(2), toArray()));
    await firstValueFrom(stream);
    hub.documents.set('liveStreams/1', { title: 'Hats' });
    expect(await values).toEqual([missing, { id: '1', title: 'Hats' }]);
    hub.documents.delete('liveStreams/1');
  }
});

test('without a connection, a document or a query can be read once only if it is cached', async () => {
  hub.documents.set('liveStreams/1', { title: 'Hats' });
  const { transport } = provideCloud(openClient(hub));
  const byTitle = (title: string) => shows().where('title', '==', title);
  expect(await readDocDataOrNull(shows().doc('1'))).toEqual({ id: '1', title: 'Hats' });
  expect(await readDocDataOrNull(shows().doc('2'))).toBeNull();
  transport.cut();
  expect(await readDocDataOrNull(shows().doc('1'))).toEqual({ id: '1', title: 'Hats' });
  expect((await byTitle('Hats').get()).size).toBe(1);
  for (const reading of [readDocDataOrNull(shows().doc('2')), byTitle('Shoes').get()])
    await expect(reading).rejects.toMatchObject({ code: 'unavailable' });
});

test('a query emits its records in order, and an empty list if there are none', async () => {
  const byTitle = shows().orderBy('title');
  expect(await firstValueFrom(collectionDataWithId(byTitle))).toEqual([]);
  hub.documents.set('liveStreams/1', { title: 'Shoes' });
  hub.documents.set('liveStreams/2', { title: 'Hats' });
  const titles = collectionDataWithIdWithoutCache(byTitle).pipe(map((all) => all.map(({ title }) => title)));
  expect(await firstValueFrom(titles)).toEqual(['Hats', 'Shoes']);
});

test('a document stream fails with permission-denied if the user may not read the document', async () => {
  const stream = docDataWithId(cloud.firestore().doc('privateProfiles/mia'));
  await expect(lastValueFrom(stream)).rejects.toMatchObject({ code: 'permission-denied' });
});

test('an observable query pairs each value with the snapshot that it comes from', async () => {
  for (const id of ['1', '2', '3']) hub.documents.set(`liveStreams/${id}`, { title: `Show ${id}` });
  const plain = createObservableQuery(shows());
  const page = await firstValueFrom(plain((query) => query.limit(2), { source: 'server' }));
  expect(page.docs).toBe(page.querySnapshot.docs);
  expect(page.docs.map(({ id }) => id)).toEqual(['1', '2']);

  // An operator may delay its values, for example until the REST server has seen a change too. Each value must still be
  // paired with its own snapshot.
  const late = createObservableQuery(shows(), (snapshots) =>
    snapshots.pipe(
      filter(({ metadata }) => !metadata.hasPendingWrites),
      delay(20),
      map(({ docs }) => docs.filter((show) => show.get('title') !== 'Show 2')),
    ),
  );
  const results = firstValueFrom(late().pipe(take(2), toArray()));
  await firstValueFrom(plain());
  hub.documents.delete('liveStreams/3');
  const sizes = (await results).map(({ docs, querySnapshot }) => [docs.length, querySnapshot.size]);
  expect(sizes).toEqual([
    [2, 3],
    [1, 2],
  ]);
});

test('a wrapped query passes the caller’s modifier and options on', () => {
  const inner: jest.MockedFunction<ObservableQuery<number>> = jest.fn(() => new Observable<number>());
  const modifier: QueryModifier = (query) => query.limit(1);
  wrapObservableQuery(inner, map(String))(modifier, { source: 'server' });
  expect(inner).toHaveBeenCalledWith(modifier, { source: 'server' });
});
