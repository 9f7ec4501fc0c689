import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, Suspense } from 'react';
import { Text, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { AgoraCanvas } from './AgoraCanvas';
import { LiveStreamVideo } from './LiveStreamVideo';

jest.mock('./AgoraCanvas', () => ({ AgoraCanvas: () => null }));
jest.mock('./useTrackWatchingLiveStream', () => ({ useTrackWatchingLiveStream: () => {} }));
jest.mock('./ViewDurationTracking', () => ({ ViewDurationTracking: () => null }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'camera' }));

const hub = createHub();
const { auth } = provideCloud(openClient(hub));

test.each([
  ['a viewer sees nothing of the green room', 'ann', false, 0],
  ['a viewer sees the show once it has started', 'ann', true, 1],
  ['the host sees the green room', 'host', false, 1],
])('%s', async (_, uid, initialized, pictures) => {
  const liveStream = {
    id: 'show',
    title: 'Kiln',
    primary: { userId: 'host', profile: { id: 'host' }, device: 'camera', status: { initialized } },
  } as LiveStream;
  await act(() => auth.signInWithCustomToken(hub.accounts.customToken(uid)));
  const room = generateContextVariables();
  room.rtcToken$.next({ uid: `${uid} camera`, token: '', channel: 'video' });
  render(
    nest(
      <View />,
      <Suspense />,
      <ServiceFactoryProvider />,
      <ShowCaseNavigatorContext value={room} />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream)} />,
      <>
        <LiveStreamVideo liveStream={liveStream} viewRef={createRef()} shouldBeMuted={false} />
        <Text>Room</Text>
      </>,
    ),
  );
  await screen.findByText('Room');
  expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(pictures);
});
