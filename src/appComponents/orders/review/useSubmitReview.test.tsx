import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import type { Order } from '@/domain/order/Order';
import type { ReviewContent } from '@/domain/order/ReviewRequest';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useSubmitReview } from './useSubmitReview';

const mockPush = jest.fn();
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({ push: mockPush }),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/videos/useUploadOrderVideoWithCompression', () => ({
  useUploadOrderVideoWithCompression: () => async (uri: string) => `https://films.test/${uri}`,
}));

const { Blush, HeartEyes } = OrderVideoReviewEmoji;
const order = { id: 'vase', buyerId: 'bo', sellerId: 'ines', status: 'completed' } as Order;

test('a review retried after a lost response is published once, with the latest emoji and video', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'bo' });
  hub.documents.set('orders/vase', { ...order });
  provideCloud(await openSignedIn(hub, 'bo'));
  routeFetchToHub(hub);
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    await answer(...request);
    globalThis.fetch = answer;
    throw new TypeError('Failed to fetch');
  };
  const onFinish = jest.fn();
  const { result, rerender } = renderHook(
    ({ emoji }: Pick<ReviewContent, 'emoji'>) => useSubmitReview({ order, onFinish }, emoji),
    {
      initialProps: { emoji: Blush },
      wrapper: ServiceFactoryProvider,
    },
  );
  const record = async (uri: string) => {
    result.current.next();
    await act(() => mockPush.mock.lastCall[1].onSelected(uri));
  };
  const reviews = () => hub.documents.list('messages').map(({ data }) => data);

  await record('first.mp4');
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(reviews()).toMatchObject([{ emoji: Blush }]);

  rerender({ emoji: HeartEyes });
  await record('second.mp4');
  const last = { emoji: HeartEyes, videoURL: 'https://films.test/second.mp4' };
  expect(result.current.hasFailed).toBe(false);
  expect(onFinish.mock.calls).toEqual([[last]]);
  expect(reviews()).toMatchObject([last]);
});
