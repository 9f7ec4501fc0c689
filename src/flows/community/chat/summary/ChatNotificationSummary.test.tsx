import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppContextProvider, useAppContext } from '@/appComponents/AppContext';
import { snackbarSlot } from '@/components/snackbar/snackbarSlot';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import WiredChatNotificationSummary from './ChatNotificationSummary';

const mockNavigation = { navigate: jest.fn() };
jest.mock('@/components/navigation/useRootNavigation', () => ({ useRootNavigation: () => mockNavigation }));
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => 'ann' }));
jest.mock('@/services/session/useUserProfile', () => ({ useUserProfile: () => null }));
jest.useFakeTimers();

const streamOf = (userId: string) => ({ id: userId, primary: { userId } }) as LiveStream;
const liveShowOf = (userId: string) => CurrentShow.LiveShow.create(streamOf(userId));

const openApp = (senderCount: number) => {
  snackbarSlot.next(null);
  const { currentShow$, receivedChatNotificationSummary$: summary$ } = renderHook(
    () => ({ ...useAppContext(), ...useGlobalChatContext() }),
    {
      wrapper: ({ children }) => (
        <AppContextProvider>
          <WiredChatNotificationSummary />
          {children}
        </AppContextProvider>
      ),
    },
  ).result.current;
  const names = Array.from({ length: senderCount }, (_, place) => `Fan${place + 1}`);
  const senders = new Map(names.map((name) => [name, { userId: name, name, avatar: '' }]));
  summary$.next({ senders, messageCount: senderCount && 20 });
  const stayIn = (show: CurrentShow | undefined, time = 5000) =>
    act(() => {
      currentShow$.next(show);
      jest.advanceTimersByTime(time);
    });
  return { stayIn, summary$ };
};

test.each([
  [1, 'bo', ['Fan1', 'Sent you 20 messages while you were watching a live show']],
  [
    2,
    'ann',
    ['You have new messages', 'Fan1 and Fan2 sent you 20 messages while you were hosting a live show'],
  ],
  [15, 'bo', ['Fan1 and other 14 sent you 20 messages while you were watching a live show', '3+']],
])(
  'a notification sums up the messages from %d sender(s) after a live show of %s',
  (senderCount, host, texts) => {
    const { stayIn, summary$ } = openApp(senderCount);
    stayIn(liveShowOf(host));
    stayIn(undefined);
    expect(summary$.value.messageCount).toBe(0);

    render(snackbarSlot.value?.children as ReactElement);
    for (const text of texts) screen.getByText(text);
    snackbarSlot.value?.onPress?.();
    expect(mockNavigation.navigate).toHaveBeenLastCalledWith('messages');
  },
);

test('no message summary appears after a short visit, between two shows, during a replay, or without messages', () => {
  const { stayIn } = openApp(1);
  stayIn(liveShowOf('bo'), 4999);
  stayIn(undefined);
  stayIn(liveShowOf('bo'));
  stayIn(undefined, 4999);
  stayIn(liveShowOf('cy'));
  stayIn(CurrentShow.Replay.create(streamOf('cy')));
  expect(snackbarSlot.value).toBeNull();
  stayIn(undefined);
  expect(snackbarSlot.value).not.toBeNull();

  const quiet = openApp(0);
  quiet.stayIn(liveShowOf('bo'));
  quiet.stayIn(undefined);
  expect(snackbarSlot.value).toBeNull();
});
