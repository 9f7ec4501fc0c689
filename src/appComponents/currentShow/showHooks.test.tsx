import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { onAir$ } from '@/services/video/onAir$';
import { CurrentShowProvider } from './CurrentShowProvider';
import {
  useCurrentShowAsLiveStreamDangerously,
  useLiveOrUpComingStreamIdDangerously,
} from './dangerousShowHooks';
import { useCheckIsBroadcasting } from './useCheckIsBroadcasting';
import { useSafeCurrentShow } from './useCurrentShow';

let mockUserId: string | undefined;
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => mockUserId }));
jest.mock('@/services/identity/useDeviceId', () => ({ useDeviceId: () => 'this phone' }));

const showOf = (hostDevice: string, guestDevice?: string): LiveStream => ({
  id: 'kiln',
  title: 'Kiln opening',
  background: '',
  permission: ShowPermission.All,
  primary: { userId: 'ines', profile: { id: 'ines' }, device: hostDevice },
  secondary: guestDevice ? { userId: 'mia', profile: { id: 'mia' }, device: guestDevice } : undefined,
  createdAt: { seconds: 0, nanoseconds: 0, toDate: () => new Date(0), toMillis: () => 0 },
});

it.each([
  { who: 'the host on this device', user: 'ines', host: 'this phone', sends: true },
  { who: 'the host on another device', user: 'ines', host: 'camera', sends: false },
  { who: 'a viewer', user: 'mia', host: 'this phone', sends: false },
  {
    who: 'a guest on this device',
    user: 'mia',
    host: 'camera',
    guest: 'this phone',
    sends: true,
  },
  {
    who: 'a guest who has switched accounts',
    user: 'dante',
    host: 'camera',
    guest: 'this phone',
    sends: false,
  },
  { who: 'a signed-out visitor', user: undefined, host: 'camera', sends: false },
])('the app knows whether $who is broadcasting the show', ({ user, host, guest, sends }) => {
  mockUserId = user;
  onAir$.next(guest ? { liveStreamId: 'kiln', as: 'guest', state: 'on', isMuted: false } : undefined);
  const { result } = renderHook(useCheckIsBroadcasting);
  expect(result.current(CurrentShow.LiveShow.create(showOf(host, guest)))).toBe(sends);
  expect(result.current(CurrentShow.Replay.create(showOf(host, guest)))).toBe(false);
});

it('the hook for the current live stream throws an error in the room of a replay', () => {
  const inRoomOf = (show: CurrentShow) => ({
    wrapper: ({ children }: { children: ReactNode }) => (
      <CurrentShowProvider show={show}>{children}</CurrentShowProvider>
    ),
  });
  const live = inRoomOf(CurrentShow.LiveShow.create(showOf('camera')));
  const replay = inRoomOf(CurrentShow.Replay.create(showOf('camera')));
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(renderHook(useLiveOrUpComingStreamIdDangerously, live).result.current).toBe('kiln');
  expect(() => renderHook(useCurrentShowAsLiveStreamDangerously, replay)).toThrow(
    "Trying to access show as livestream when it's not",
  );
  expect(renderHook(useSafeCurrentShow).result.current).toBeUndefined();
});
