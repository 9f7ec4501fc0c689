/*
 * Runs the join hook against a fake server that logs requests and can be switched to failing, then
 * compares the log with what is expected. Rendering the hook opens a room and unmounting it closes
 * the room. Timers are faked, so the waits between attempts take no real time, but promises have
 * to be flushed before the log is read. The hook keeps its stack of rooms in its module, beyond a
 * single test; a room still open at the end of a test is taken off by the testing library's
 * cleanup.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { useJoinChatRoom } from './useJoinChatRoom';

const mockTold: string[] = [];
let mockIsDown = false;
let mockSignedIn = 'ann';
const mockRequest = async (name: string) => {
  // Logged before the failure, so failed attempts count too.
  mockTold.push(name);
  if (mockIsDown) throw new Error('Down');
};
const mockServices = {
  defaultService: {
    chatControllerEnterRoom: ({ enterRoomParam }: { enterRoomParam: { targetUserId: string } }) =>
      mockRequest(`enter ${enterRoomParam.targetUserId}`),
    chatControllerLeaveRoom: () => mockRequest('leave'),
  },
};
/**
 * Like `mockServices`, one object for all renders: the join effect depends on both, and a new one
 * would enter the room again.
 */
const mockLoading = { show: jest.fn(), hide: jest.fn() };
jest.mock('@/services/registry/useServiceFactory', () => ({ useServiceFactory: () => mockServices }));
jest.mock('@/components/actions/useLoading', () => ({ useLoading: () => mockLoading }));
jest.mock('@/services/session/currentUserId', () => ({ currentUserId: () => mockSignedIn }));
jest.useFakeTimers();

/**
 * Even with a time of 0 this flushes pending promises.
 */
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
const open = (targetUserId: string, transient = false) =>
  renderHook(() => useJoinChatRoom({ roomId: targetUserId, currentUserId: 'ann', targetUserId, transient }));

beforeEach(() => {
  mockTold.length = 0;
  mockIsDown = false;
  mockSignedIn = 'ann';
  jest.clearAllMocks();
});

test('joining a room fails after five attempts, shows a loading indicator from the second one, and can be retried', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  mockIsDown = true;
  const { result } = open('bo');
  // Attempts are a second apart, at 0, 1000, 2000, 3000 and 4000 ms, so only the first has been
  // made by now.
  await pass(999);
  expect(mockLoading.show).not.toHaveBeenCalled();
  await pass(3001);
  expect(mockTold).toEqual(Array(5).fill('enter bo'));
  expect(result.current.state).toEqual({ status: 'failed', error: new Error('Down') });
  expect([mockLoading.show.mock.calls.length, mockLoading.hide.mock.calls.length]).toEqual([1, 1]);

  mockIsDown = false;
  act(result.current.enterAgain);
  await pass();
  // The room is joined by now, so this second call sends nothing: five failures and one success
  // make six requests.
  act(result.current.enterAgain);
  await pass();
  expect(result.current.state).toEqual({ status: 'joined' });
  expect(mockTold).toEqual(Array(6).fill('enter bo'));
  complaint.mockRestore();
});

test('a failed request to leave a room is retried, but not after the next room has opened', async () => {
  const first = open('bo');
  await pass();
  mockIsDown = true;
  first.unmount();
  await pass(1000);
  mockIsDown = false;
  // Leaving failed at 0 and 1000 ms. Opening this room makes it the latest one, so the next retry
  // finds that it is no longer due and ends without a request.
  const { result } = open('cy');
  await pass(5000);
  expect(mockTold).toEqual(['enter bo', 'leave', 'leave', 'enter cy']);
  expect(result.current.state).toEqual({ status: 'joined' });
});

test('a failed request to leave a room is not retried after another user has signed in', async () => {
  const { unmount } = open('bo');
  await pass();
  mockIsDown = true;
  unmount();
  await pass(1000);
  mockIsDown = false;
  // The retry compares this id with that of the user who opened the room, and gives up on a
  // mismatch.
  mockSignedIn = 'eve';
  await pass(5000);
  expect(mockTold).toEqual(['enter bo', 'leave', 'leave']);
});

test('the topmost room immediately becomes the active chat, unless it is transient or the user’s own', async () => {
  const { activeChat$ } = renderHook(useGlobalChatContext).result.current;
  const actives: unknown[] = [];
  const following = activeChat$.subscribe((chat) => actives.push(chat?.targetUserId));
  const rooms = [open('bo'), open('cy'), open('di', true), open('ann')];
  // Closes from the top down: 'ann', 'di', 'cy', 'bo'. The first two never joined the stack, so
  // only the last two change the active chat, to 'bo' and then to undefined.
  for (const room of rooms.reverse()) room.unmount();
  await pass();
  following.unsubscribe();
  expect(actives).toEqual([undefined, 'bo', 'cy', 'bo', undefined]);
  expect(mockTold).not.toContain('enter ann');
});

test('when a room on top of another one closes, the server is told that the user is back in the lower one', async () => {
  const beneath = open('bo');
  const glance = open('cy', true);
  await pass();
  glance.unmount();
  await pass();
  beneath.unmount();
  await pass();
  // Closing 'cy' finds 'bo' still on the stack and enters it again. Closing 'bo' leaves the stack
  // empty, so nothing follows the last 'leave'.
  expect(mockTold).toEqual(['enter bo', 'enter cy', 'leave', 'enter bo', 'leave']);
});
