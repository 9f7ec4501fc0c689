import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { AudioController } from '@/components/playback/AudioController';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { ShowPermission } from '@/domain/enums/shows';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AnyVideoClipsProviderUnmemo } from '@/flows/videos/player/AnyVideoClipsProviderUnmemo';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { EventListeners } from '@/services/video/eventListeners';
import { createSilentEngine } from '@/services/video/silentEngine';
import type { VideoEngineEvents } from '@/services/video/videoEngine';
import { AnyVideoBackground } from './AnyVideoBackground';
import { AnyVideoContent } from './AnyVideoContent';

const mockCalls: string[] = [];
const mockOpenShow = jest.fn();
const MockHost = () => <View testID="host" />;
const mockEngine = () => {
  const listeners = new EventListeners<VideoEngineEvents>();
  return {
    ...createSilentEngine(),
    joinChannelWithUserAccount: async (_: string, channel: string) => {
      mockCalls.push(`join ${channel}`);
      await sleep(1);
      listeners.emit('UserJoined', 7);
      listeners.emit('UserInfoUpdated', 7, { uid: 7, userAccount: 'host-camera' });
    },
    leaveChannel: async () => void mockCalls.push('leave'),
    muteAllRemoteAudioStreams: async (muted: boolean) => void mockCalls.push(`mute ${muted}`),
    addListener: listeners.add.bind(listeners),
    RemoteView: MockHost,
  };
};
jest.mock('@/services/video/createVideoEngine', () => ({ createVideoEngine: async () => mockEngine() }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/commonActions/useCommonAPI', () => ({
  useCommonAPI: () => ({ useOpenShow: () => mockOpenShow }),
}));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
jest.mock('@/flows/videos/overlay/AnyVideoContentOverlay', () => ({ AnyVideoContentOverlay: () => null }));

const hub = createHub();
const { Timestamp } = provideCloud(openClient(hub));
routeFetchToHub(hub);

const stream: LiveStream = {
  id: 'kiln',
  title: '',
  background: '',
  permission: ShowPermission.All,
  primary: { userId: 'host', profile: { id: 'host' }, device: 'camera', status: { initialized: true } },
  createdAt: Timestamp.now(),
};
const video: AnyVideo = {
  ...{ key: 'kiln', id: 'kiln', type: AnyVideoType.LiveStream, liveStreamId: 'kiln' },
  thumbnailURL: 'https://pictures/kiln.webp',
};

const Player = ({ isCurrent }: { isCurrent: boolean }) => (
  <NavigationContainer>
    <ServiceFactoryProvider>
      <AudioController>
        <AnyVideoClipsProviderUnmemo>
          <AnyVideoContent
            video={video}
            play={isCurrent}
            active={isCurrent}
            focused
            muted={false}
            blurredBg
          />
        </AnyVideoClipsProviderUnmemo>
      </AudioController>
    </ServiceFactoryProvider>
  </NavigationContainer>
);
const isPictureVisible = () => screen.UNSAFE_getByType(AnyVideoBackground).props.isPictureVisible;
const calls = (...expected: string[]) => waitFor(() => expect(mockCalls).toEqual(expected));

test('a live show is joined only while it is in view, and replaced by its replay after the end', async () => {
  hub.documents.set('liveStreams/kiln', { ...stream });
  render(<Player isCurrent={false} />);
  await act(() => sleep(50));
  await calls();

  screen.rerender(<Player isCurrent />);
  await screen.findByTestId('host');
  await calls('join video-kiln', 'mute false');
  fireEvent(screen.getByTestId('host'), 'layout');
  expect(isPictureVisible()).toBe(true);
  await waitFor(() => expect(isPictureVisible()).toBe(false), { timeout: 3000 });
  fireEvent.press(screen.getByText('WATCH LIVE SHOW'));
  expect(mockOpenShow.mock.lastCall?.[0].type).toBe('liveShow');

  screen.rerender(<Player isCurrent={false} />);
  await calls('join video-kiln', 'mute false', 'leave');
  expect(isPictureVisible()).toBe(true);

  const primary = { ...stream.primary, status: { initialized: true, finished: true } };
  hub.documents.set('liveStreams/kiln', { ...stream, primary, masterPlaylist: 'kiln.m3u8' });
  screen.rerender(<Player isCurrent />);
  fireEvent.press(await screen.findByText('WATCH REPLAY'));
  expect(mockOpenShow.mock.lastCall?.[0].type).toBe('replay');
  expect(screen.queryByTestId('host')).toBeNull();

  act(() => hub.documents.delete('liveStreams/kiln'));
  await screen.findByText('Oops!');
});
