import { act, render } from '@testing-library/react-native';
import { createRef, type ReactNode, Suspense } from 'react';
import { AppState, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { WayIn } from '@/domain/show/onAir';
import { cloud } from '@/services/cloud';
import { OnLineStatusTracking } from '@/services/presence/OnLineStatusTracking';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { LiveStreamVideo } from './LiveStreamVideo';

AppState.currentState = 'active';

/** A host's show that is broadcast from the device `camera`. */
export const showWith = (status: LiveStream['primary']['status']) => ({
  title: 'Kiln',
  primary: { userId: 'host', profile: { id: 'host' }, device: 'camera', status },
});

interface VideoProps {
  liveStream: LiveStream;
  shouldBeMuted?: boolean;
}
export const Video = ({ liveStream, shouldBeMuted = false }: VideoProps) => (
  <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream)}>
    <LiveStreamVideo liveStream={liveStream} viewRef={createRef()} shouldBeMuted={shouldBeMuted} />
  </CurrentShowProvider>
);

/** For tests: signs a user in, and renders the content in a show's room, with a token for its video channel. */
export const enterVideoRoom = async (token: string, content: ReactNode, wayIn?: WayIn) => {
  await act(() => cloud.auth.signInWithCustomToken(token));
  const room = generateContextVariables(wayIn);
  room.rtcToken$.next({ uid: `${cloud.auth.currentUser?.uid} camera`, token: '', channel: 'video' });
  render(
    nest(
      <View />,
      <Suspense />,
      <ServiceFactoryProvider />,
      <ShowCaseNavigatorContext value={room} />,
      <View>
        <OnLineStatusTracking />
        {content}
      </View>,
    ),
  );
  return room;
};
