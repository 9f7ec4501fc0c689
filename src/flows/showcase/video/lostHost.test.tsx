import { pauseLostShows } from '@backend/functions/pauseLostShows';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, waitFor } from '@testing-library/react-native';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { cloud, docDataWithId, provideCloud } from '@/services/cloud';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { services } from '@/services/registry/services';
import { readField } from '@/wire/documents';
import { enterVideoRoom, showWith, Video } from './enterVideoRoom';

jest.mock('./AgoraCanvas', () => ({ AgoraCanvas: () => null }));
jest.mock('./useTrackWatchingLiveStream', () => ({ useTrackWatchingLiveStream: () => {} }));
jest.mock('./ViewDurationTracking', () => ({ ViewDurationTracking: () => null }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'camera' }));

const hub = createHub();
pauseLostShows(hub);
routeFetchToHub(hub);
const { transport } = provideCloud(openClient(hub));
const isOnAir = () => readField(hub.documents.get('liveStreams/show'), 'primary.status.available');

const HostsRoom = () => {
  const liveStream = useLocalObservable(
    () => docDataWithId(cloud.firestore().collection<LiveStream>('liveStreams').doc('show')),
    [],
  );
  return liveStream && <Video liveStream={liveStream} />;
};

test.each([
  ['resumes after the reconnect', undefined, true],
  ['stays paused if it was paused by hand', { streamPausedText: 'Back in five', manually: true }, false],
])('after the host’s connection was lost for a while, the show %s', async (_, pauseRequest, goesOn) => {
  hub.documents.set('liveStreams/show', showWith({ initialized: true, available: true }));
  await enterVideoRoom(hub.accounts.customToken('host'), <HostsRoom />);
  await act(() => sleep(100));
  if (pauseRequest)
    await act(() =>
      services.livestreamsService.liveStreamApiControllerPauseLiveStream({
        liveStreamId: 'show',
        pauseRequest,
      }),
    );
  expect(isOnAir()).toBe(!pauseRequest);
  act(transport.cut);
  await waitFor(() => expect(isOnAir()).toBe(false));
  await act(() => sleep(100));
  act(transport.mend);
  await act(() => sleep(100));
  await waitFor(() => expect(isOnAir()).toBe(goesOn));
});
