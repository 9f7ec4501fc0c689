import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useWiredRequestFollowStores } from './useWiredRequestFollowStores';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

test('a store that can’t be followed does not stop the others, and its error is reported', async () => {
  const hub = createHub();
  routeFetchToHub(hub);
  for (const uid of ['ann', 'ines']) hub.documents.set(`profiles/${uid}`, { firstName: uid });
  hub.accounts.put({ uid: 'ann' });
  provideCloud(await openSignedIn(hub, 'ann'));
  const { result } = renderHook(useWiredRequestFollowStores, { wrapper: ServiceFactoryProvider });
  await act(() =>
    expect(result.current([{ id: 'gone' }, { id: 'ines' }])).rejects.toThrow('This user does not exist.'),
  );
  await waitFor(() => expect(hub.documents.has('profiles/ann/followings/ines')).toBe(true));

  // On a retry, a store that is followed already must not count as an error: that would keep the page open.
  const refusal = Response.json({ message: 'You follow this user.' }, { status: 400 });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(refusal);
  await act(() => result.current([{ id: 'ines' }]));
});
