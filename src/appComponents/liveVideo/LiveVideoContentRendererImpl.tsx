import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChannelToken } from '@/api/models/shows';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { canPreview$ } from '@/services/video/onAir$';
import { useAgoraEngine } from '@/services/video/useAgoraEngine';
import { useJoinChannel } from '@/services/video/useJoinChannel';
import { usePrimaryStreamerAgoraUid } from '@/services/video/useStreamerAgoraUids';
import type { VideoEngine } from '@/services/video/videoEngine';
import { useTokenCreators } from './useTokenCreators';

interface LiveVideoProps {
  liveShow: CurrentShowOf<'liveShow'>;
  muted: boolean;
  /** Called when the host's video has its layout. */
  onLoad: () => void;
}

const HostPicture = ({
  engine,
  token,
  liveShow,
  muted,
  onLoad,
}: LiveVideoProps & { engine: VideoEngine; token: ChannelToken }) => {
  useJoinChannel(engine, token);
  useEffect(() => {
    engine.muteAllRemoteAudioStreams(muted).catch(onErrorIgnore);
  }, [engine, muted]);
  const uid = usePrimaryStreamerAgoraUid(engine, liveShow.liveStream.primary.device ?? '');
  return (
    uid !== undefined && (
      <View style={StyleSheet.absoluteFill} onLayout={onLoad}>
        <engine.RemoteView uid={uid} style={StyleSheet.absoluteFill} />
      </View>
    )
  );
};

/** Joins the show's video channel while mounted, and shows the host's video. */
const Watching = (props: LiveVideoProps) => {
  const engine = useAgoraEngine();
  const createRtcToken = useTokenCreators({ show: props.liveShow })?.createRtcToken;
  const [token, setToken] = useState<ChannelToken>();
  useEffect(() => {
    // `useTokenCreators` has already shown the error.
    createRtcToken?.().then(setToken, onErrorIgnore);
  }, [createRtcToken]);
  return engine && token && <HostPicture {...props} engine={engine} token={token} />;
};

/**
 * The host's live video. Renders nothing while this device broadcasts the show, even from another window: a device can
 * be in a channel only once.
 */
export const LiveVideoContentRendererImpl = (props: LiveVideoProps) => {
  const isBroadcasting = useCheckIsBroadcasting()(props.liveShow);
  const { id } = props.liveShow.liveStream;
  const canPreview = useLocalObservable(() => canPreview$(id), [id], false);
  return !isBroadcasting && canPreview && <Watching {...props} />;
};
