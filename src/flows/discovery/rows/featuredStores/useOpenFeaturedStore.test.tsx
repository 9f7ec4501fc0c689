import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import type { Store } from '@/domain/show/Store';
import { provideCloud } from '@/services/cloud';
import { useOpenFeaturedStore } from './useOpenFeaturedStore';

const mockOpened = jest.fn();
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({
    push: mockOpened,
    dispatch: ({ payload }: { payload: { name: string; params: object } }) =>
      mockOpened(payload.name, payload.params),
  }),
}));

const hub = createHub();
provideCloud(openClient(hub));

test('a featured store opens its live show, or its seller’s profile if the show has ended meanwhile', async () => {
  const status = { initialized: true, finished: false, aborted: false };
  const liveStream = { permission: 'all', primary: { userId: 'ann', status } };
  hub.documents.set('profiles/ann', { storeFrontName: 'Pots', urlCode: 'pots', userType: 'verifiedSeller' });
  hub.documents.set('liveStreams/kiln', liveStream);
  const store = { id: 'ann', liveStreamId: 'kiln', liveStream } as unknown as Store;
  const { result } = renderHook(useOpenFeaturedStore);
  await act(() => result.current(store));
  expect(mockOpened).toHaveBeenLastCalledWith('showcase', { urlCode: 'live_show_kiln' });

  hub.documents.update('liveStreams/kiln', { 'primary.status.finished': true });
  await act(() => result.current(store));
  expect(mockOpened).toHaveBeenLastCalledWith(
    'sellerProfile',
    expect.objectContaining({ sellerUrlCode: 'pots' }),
  );
});
