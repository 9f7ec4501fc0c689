import { pauseLostShows } from '@backend/functions/pauseLostShows';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { act, render, waitFor } from '@testing-library/react-native';
import { createRef, Suspense } from 'react';
import { AppState, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { cloud, docDataWithId, provideCloud } from '@/services/cloud';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { OnLineStatusTracking } from '@/services/presence/OnLineStatusTracking';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { readField } from '@/wire/documents';
import { LiveStreamVideo } from './LiveStreamVideo';

jest.mock('./AgoraCanvas', () => ({ AgoraCanvas: () => null }));
jest.mock('./useTrackWatchingLiveStream', () => ({ useTrackWatchingLiveStream: () => {} }));
jest.mock('./ViewDurationTracking', () => ({ ViewDurationTracking: () => null }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'camera' }));

AppState.currentState = 'active';
const hub = createHub();
pauseLostShows(hub);
answerFetch(hub);
const { auth, link } = provideCloud(openClient(hub));
const isOnAir = () => readField(hub.documents.get('liveStreams/show'), 'primary.status.available');

const room = generateContextVariables();
const HostsRoom = () => {
  const liveStream = useLocalObservable(
    () => docDataWithId(cloud.firestore().collection<LiveStream>('liveStreams').doc('show')),
    [],
  );
  return (
    liveStream && (
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream)}>
        <LiveStreamVideo liveStream={liveStream} viewRef={createRef()} shouldBeMuted={false} />
      </CurrentShowProvider>
    )
  );
};

test.each([
  ['goes on when the line is back', undefined, true],
  ['stays paused when somebody has paused it by hand', { manually: true }, false],
])('the show of a host who was lost for a while %s', async (_, pauseRequest, goesOn) => {
  hub.documents.set('liveStreams/show', {
    title: 'Kiln',
    primary: {
      userId: 'host',
      profile: { id: 'host' },
      device: 'camera',
      status: { initialized: true, available: true },
    },
  });
  await act(() => auth.signInWithCustomToken(hub.accounts.customToken('host')));
  room.rtcToken$.next({ uid: 'host camera', token: '', channel: 'video' });
  render(
    nest(
      <View />,
      <Suspense />,
      <ServiceFactoryProvider />,
      <ShowCaseNavigatorContext value={room} />,
      <>
        <OnLineStatusTracking />
        <HostsRoom />
      </>,
    ),
  );
  await act(() => sleep(100));
  if (pauseRequest)
    await act(() =>
      services.livestreamsService.liveStreamApiControllerPauseLiveStream({
        liveStreamId: 'show',
        pauseRequest,
      }),
    );
  expect(isOnAir()).toBe(!pauseRequest);
  act(link.cut);
  await waitFor(() => expect(isOnAir()).toBe(false));
  await act(() => sleep(100));
  act(link.mend);
  await act(() => sleep(100));
  await waitFor(() => expect(isOnAir()).toBe(goesOn));
});
