import { act, renderHook } from '@testing-library/react-native';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useCheckForNewReviews } from './useCheckForNewReviews';

test.each([
  [3, 3],
  [99, 10],
])(
  'waiting for a new review that the search returns from reload %d on takes %d reloads',
  async (knownAt, expected) => {
    let reloads = -1;
    const { result } = renderHook(() => {
      const list = useAsyncPagination(async () => ({ data: [{ id: ++reloads >= knownAt ? 'new' : 'old' }] }));
      return useCheckForNewReviews({ isLoading: list.isInitializing, reviews: list.data, fetch: list.reset });
    });
    await act(async () => {});
    await act(async () => result.current.onNewReview());
    expect([reloads, result.current.isCheckingForNew]).toEqual([expected, false]);
  },
);
