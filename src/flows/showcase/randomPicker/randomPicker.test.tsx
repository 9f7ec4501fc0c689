import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { BackHandler } from 'react-native';
import { Subject } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { RandomPickerMessage } from '@/domain/show/showMessages';
import type { RtmTokenlessService } from '@/services/channels/RtmTokenlessService';
import { provideCloud } from '@/services/cloud';
import { useRandomSelectorModalController } from './RandomSelectorModalContext';
import { RandomSelectorModalProvider } from './RandomSelectorModalProvider';
import { RandomSelectorRTMServiceConnector } from './RandomSelectorRTMServiceConnector';

const { transport } = provideCloud(openClient(createHub()));
let mockUserId: string | undefined;
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => mockUserId }));

const users = [
  { id: 'ann', firstName: 'Ann', lastName: 'Lee', username: 'ann_lee' },
  { id: 'bo', firstName: 'Bo' },
];
const primary = { userId: 'host', profile: { id: 'host' } };
const show = CurrentShow.LiveShow.create({ id: 'kiln', primary } as Partial<LiveStream> as LiveStream);

/** Opens the show on one device. */
const enter = async (userId: string) => {
  mockUserId = userId;
  const posted: RandomPickerMessage[] = [];
  const heard$ = new Subject<() => RandomPickerMessage>();
  const line = { isLost: false };
  const rtmService = {
    channelMessage: heard$,
    postMessage: async (message: RandomPickerMessage) => {
      if (line.isLost) throw new Error('No line');
      posted.push(message);
    },
  } as Partial<RtmTokenlessService<RandomPickerMessage>> as RtmTokenlessService<RandomPickerMessage>;
  const { result, unmount } = renderHook(useRandomSelectorModalController, {
    wrapper: ({ children }: PropsWithChildren) => (
      <RandomSelectorModalProvider>
        <RandomSelectorRTMServiceConnector show={show} rtmService={rtmService} />
        {children}
      </RandomSelectorModalProvider>
    ),
  });
  const hear = (message: RandomPickerMessage) => act(async () => heard$.next(() => message));
  return { posted, line, hear, unmount, picker: result.current };
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('the host picks a random winner, and all viewers are notified of each step', async () => {
  const { picker, posted, unmount } = await enter('host');
  const drawn = jest.fn();
  await act(async () => void picker.randomSelectUsers(users).then(drawn));
  fireEvent.press(await screen.findByText('Select'));
  fireEvent.press(screen.getByText('Select'));
  await act(async () => {});
  const [[winner]] = drawn.mock.calls;
  expect(users).toContain(winner);
  expect(screen.getByText('Selecting Winner')).toBeTruthy();

  await act(async () => void picker.showRandomSelectedUser(winner));
  expect(screen.getByText('Winner')).toBeTruthy();
  await act(async () => void jest.advanceTimersByTime(1500));
  expect(screen.queryByText('Winner')).toBeNull();
  unmount();
  const showId = 'kiln';
  expect(posted).toEqual([
    { showId, type: 'inactive' },
    { showId, type: 'rolling', users },
    { showId, type: 'showingResult', user: winner },
    { showId, type: 'inactive' },
    { showId, type: 'inactive' },
  ]);
});

test('if the host closes the draw while offline, it closes for the viewers after the reconnect', async () => {
  const { picker, posted, line } = await enter('host');
  await act(async () => void picker.randomSelectUsers(users));
  line.isLost = true;
  await act(async () => picker.dismiss());
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  line.isLost = false;
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(posted.map(({ type }) => type)).toEqual(['inactive', 'rolling', 'inactive']);
});

test('a viewer sees this show’s draw without the button, and sends no messages', async () => {
  const { hear, posted } = await enter('ann');
  await hear({ showId: 'another', type: 'rolling', users });
  expect(screen.queryByText('Selecting Winner')).toBeNull();
  await hear({ showId: 'kiln', type: 'rolling', users });
  expect(await screen.findByText('Selecting Winner')).toBeTruthy();
  expect(screen.queryByText('Select')).toBeNull();
  await hear({ showId: 'kiln', type: 'inactive' });
  expect(screen.queryByText('Selecting Winner')).toBeNull();
  expect(posted).toEqual([]);

  // Messages missed while the connection was lost aren't repeated, so the draw closes when it is back.
  await hear({ showId: 'kiln', type: 'rolling', users });
  await act(async () => {
    transport.cut();
    transport.mend();
  });
  expect(screen.queryByText('Selecting Winner')).toBeNull();
});

test('the device’s Back button closes only the draw', async () => {
  const listeners = jest.spyOn(BackHandler, 'addEventListener');
  const { hear } = await enter('ann');
  await hear({ showId: 'kiln', type: 'rolling', users });
  await screen.findByText('Selecting Winner');
  const [, goBack] = listeners.mock.lastCall ?? [];
  await act(async () => expect(goBack?.({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true));
  expect(screen.queryByText('Selecting Winner')).toBeNull();
});

test('outside a show, a random user is picked immediately', async () => {
  const { result } = renderHook(useRandomSelectorModalController);
  expect(users).toContain(await result.current.randomSelectUsers(users));
});
