import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject, NEVER } from 'rxjs';
import { useDiscoveryCategoryContent } from './useDiscoveryCategoryContent';

const mockAnswer = jest.fn();
const mockIsFocused$ = new BehaviorSubject(true);
const mockNever$ = NEVER;
jest.mock('@/components/navigation/useIsPageFocused$', () => ({ useIsPageFocused$: () => mockIsFocused$ }));
jest.mock('@/services/async/backInTouch$', () => ({
  get backInTouch$() {
    return mockNever$;
  },
}));
const mockServices = {
  discoveryService: {
    discoveryApiControllerGetCategoryRowLiveStreams: mockAnswer,
    discoveryApiControllerGetCategoryRowUpcomingShows: async () => ({ upcomingShows: [] }),
  },
};
jest.mock('@/services/registry/useServiceFactory', () => ({ useServiceFactory: () => mockServices }));

test('a category that is opened while the server is down loads once it has recovered', async () => {
  jest.useFakeTimers();
  mockAnswer.mockRejectedValue(new Error('Internal server error'));
  const { result } = renderHook(() => useDiscoveryCategoryContent({ categoryId: 'row-home' }));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current).toBeUndefined();
  mockAnswer.mockResolvedValue({ liveStreams: [] });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current).toEqual([]);
  jest.useRealTimers();
});

test('a category that is still loading appears behind a dialog', async () => {
  mockAnswer.mockResolvedValue({ liveStreams: [] });
  const { result } = renderHook(() => useDiscoveryCategoryContent({ categoryId: 'row-home' }));
  act(() => mockIsFocused$.next(false));
  expect(result.current).toBeUndefined();
  await act(async () => {});
  expect(result.current).toEqual([]);
});
