import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject, Subject } from 'rxjs';
import { useUnreadMessageCount } from './useUnreadMessageCount';

const mockIsInView$ = new BehaviorSubject(true);
const mockListening$ = new Subject<void>();
const mockSessions = jest.fn();
const mockServices = { defaultService: { chatControllerGetSessions: mockSessions } };
jest.mock('@/components/navigation/useIsPageFocused$', () => ({ useIsPageFocused$: () => mockIsInView$ }));
jest.mock('@/components/navigation/useIsPageVisible$', () => ({ useIsPageVisible$: () => mockIsInView$ }));
jest.mock('@/services/chat/gateway/ChatGatewayContext', () => ({
  useChatGatewayContext: () => ({ listening$: mockListening$, addEventListener: () => () => {} }),
}));
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => mockServices,
}));

test('messages read in another window are no longer counted, and polling stops once none are unread', async () => {
  jest.useFakeTimers();
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  mockSessions.mockResolvedValue({ data: [{ unreadCount: '2' }, { unreadCount: 1 }] });
  const { result, unmount } = renderHook(() => useUnreadMessageCount('ann'));
  await wait(2);
  expect(result.current.count).toBe(3);

  mockSessions.mockResolvedValue({ data: [{ unreadCount: 0 }] });
  await wait(70);
  expect(result.current.count).toBe(0);
  mockSessions.mockClear();
  await wait(300);
  expect(mockSessions).not.toHaveBeenCalled();
  unmount();
  jest.useRealTimers();
});
