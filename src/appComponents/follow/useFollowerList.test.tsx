import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { BehaviorSubject } from 'rxjs';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useFollowerList } from './useFollowerList';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { auth, Timestamp } = provideCloud(openClient(hub));
routeFetchToHub(hub);
const answer = globalThis.fetch;
const asked: string[] = [];
let isOffline = false;
globalThis.fetch = async (input, init) => {
  const { pageNo, query } = Object.fromEntries(new URLSearchParams(String(input).replace(/.*\?/, '')));
  asked.push(`${query}@${pageNo}`);
  if (isOffline) throw new Error('offline');
  return answer(input, init);
};

const Page = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <Suspense>{children}</Suspense>
  </ServiceFactoryProvider>
);

test('the follower list is empty when signed out, loads pages of 20, shows the latest search, and retries a failed page', async () => {
  hub.accounts.put({ uid: 'ines' });
  for (let i = 10; i < 50; i++) {
    const name = i % 2 ? `ann${i}` : `bo${i}`;
    hub.documents.set(`profiles/${name}`, { username: name });
    hub.documents.set(`profiles/${name}/followings/ines`, { createdAt: Timestamp.fromMillis(i) });
  }
  const searchText = new BehaviorSubject('');
  isOffline = true;
  const { result } = renderHook(() => useFollowerList('followers', searchText), {
    wrapper: Page,
  });
  const list = () => result.current;
  const names = () => list().data.map(({ username }) => username);
  await waitFor(() => expect(list()).toMatchObject({ data: [], hasMore: false, error: undefined }));
  await act(() => auth.signInWithCustomToken(hub.accounts.customToken('ines')));
  await waitFor(() => expect(list().error).toBeTruthy());
  isOffline = false;
  await act(() => list().loadMore());
  expect([names().length, names()[0], list().hasMore]).toEqual([20, 'ann49', true]);
  await act(() => list().loadMore());
  await act(() => list().loadMore());
  expect([names().length, list().hasMore]).toEqual([40, false]);

  await act(async () => {
    searchText.next('b');
    searchText.next('bo1');
    await sleep(30);
  });
  expect([names(), list().hasMore]).toEqual([['bo18', 'bo16', 'bo14', 'bo12', 'bo10'], false]);
  expect(asked).toEqual(['@1', '@1', '@2', '@3', 'b@1', 'bo1@1']);
});
