import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { AgoraCanvas } from './AgoraCanvas';
import { enterVideoRoom, showWith, Video } from './enterVideoRoom';

jest.mock('./AgoraCanvas', () => ({ AgoraCanvas: () => null }));
jest.mock('./useTrackWatchingLiveStream', () => ({ useTrackWatchingLiveStream: () => {} }));
jest.mock('./ViewDurationTracking', () => ({ ViewDurationTracking: () => null }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'camera' }));

const hub = createHub();
provideCloud(openClient(hub));

test.each([
  ['a viewer sees nothing of the green room', 'ann', false, 0],
  ['a viewer sees the show once it has started', 'ann', true, 1],
  ['the host sees the green room', 'host', false, 1],
])('%s', async (_, uid, initialized, pictures) => {
  const liveStream = { id: 'show', ...showWith({ initialized }) } as LiveStream;
  await enterVideoRoom(
    hub.accounts.customToken(uid),
    <>
      <Video liveStream={liveStream} />
      <Text>Room</Text>
    </>,
  );
  await screen.findByText('Room');
  expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(pictures);
});
