import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import { map } from 'rxjs';
import { sleep } from '@/services/async/sleep';
import { createObservableQuery, provideCloud, snapshotsToDataArrayWithId } from '@/services/cloud';
import { useLiveList } from './useLiveList';

const hub = createHub();
const cloud = provideCloud(openClient(hub));
const mugs = createObservableQuery(
  cloud.firestore().collection('categories').orderBy('place'),
  map(({ docs }) => snapshotsToDataArrayWithId(docs)),
);
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(20);
  });

test('all loaded rows stay up to date when documents are added, moved or removed', async () => {
  const put = (id: string, place: number) => hub.documents.set(`categories/${id}`, { place });
  ['a', 'b', 'c', 'd', 'e'].forEach(put);
  const { result } = renderHook(() => useLiveList(mugs, 2));
  const shown = () => result.current.data.map(({ id }) => id).join('');
  await after(() => {});
  expect([shown(), result.current.hasMore]).toEqual(['ab', true]);
  await after(() => {
    void result.current.loadMore();
    void result.current.loadMore();
  });
  expect(shown()).toBe('abcd');
  await after(() => {
    hub.documents.delete('categories/b');
    put('d', -1);
  });
  expect(shown()).toBe('dace');
  await after(() => void result.current.loadMore());
  await after(() => put('new', -2));
  expect([shown(), result.current.hasMore]).toEqual(['newdace', false]);
});

test('a list that the user was not allowed to read can be loaded after the sign-in', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // the refusal is reported
  hub.documents.set('privateProfiles/mia/notes/a', { at: 1 });
  const notes = createObservableQuery(
    cloud.firestore().collection('privateProfiles/mia/notes').orderBy('at'),
    map(({ docs }) => snapshotsToDataArrayWithId(docs)),
  );
  const { result } = renderHook(() => useLiveList(notes, 2));
  await after(() => {});
  expect(result.current).toMatchObject({ data: [], isInitializing: false, error: expect.any(Error) });
  await after(() => cloud.auth.signInWithCustomToken(hub.accounts.customToken('mia')));
  act(() => void result.current.reset());
  expect(result.current).toMatchObject({ isLoadingMore: true, error: undefined });
  await after(() => {});
  expect(result.current).toMatchObject({ data: [{ id: 'a' }], isLoadingMore: false, error: undefined });
});
