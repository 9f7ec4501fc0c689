import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { AudioController } from '@/components/playback/AudioController';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { AnyVideoClipsProviderUnmemo } from '@/flows/videos/player/AnyVideoClipsProviderUnmemo';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { AnyVideoContent } from './AnyVideoContent';

jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
provideCloud(openClient(hub));
routeFetchToHub(hub);

const clip = (id: string, odd: object = {}) =>
  ({ key: id, id, type: AnyVideoType.Clips, clipId: id, author: { id: 'ann' }, ...odd }) as AnyVideo;

test('a video with an invalid title or author keeps its "Close" button, and does not break the next video', async () => {
  const printed = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <NavigationContainer>
      <ServiceFactoryProvider>
        <AudioController>
          <AnyVideoClipsProviderUnmemo>
            {[
              clip('odd-words', { videoTitle: { a: 1 } }),
              clip('odd-person', { author: { id: 'bo', firstName: { a: 1 } } }),
              clip('good', { videoTitle: 'Waiting for rain' }),
            ].map((video) => (
              <AnyVideoContent key={video.key} video={video} play active focused muted />
            ))}
          </AnyVideoClipsProviderUnmemo>
        </AudioController>
      </ServiceFactoryProvider>
    </NavigationContainer>,
  );
  expect(await screen.findByText('Waiting for rain')).toBeOnTheScreen();
  expect(screen.getAllByLabelText('Close')).toHaveLength(2);
  printed.mockRestore();
});
