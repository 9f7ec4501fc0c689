import { Suspense, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { ReplayPlayer } from '@/components/playback/ReplayPlayer';
import type { VideoSize } from '@/components/playback/VideoProps';
import type { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { PlaybackId } from '@/domain/anyVideo/PlaybackId';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { AnyVideoErrorContent } from './AnyVideoErrorContent';
import { useAnyVideoAdaptiveResizeMode } from './useAnyVideoAdaptiveResizeMode';
import { useLiveStreamDocument } from './useLiveStreamDocument';
import { useShowInCurrentAnyVideo } from './useShowInCurrentAnyVideo';
import { useUpdateAnyVideoCurrentShow } from './useUpdateAnyVideoCurrentShow';
import type { VideoPlayerProps } from './VideoPlayerProps';
import { WatchFullLiveButton } from './WatchFullLiveButton';

const ReplayShow = ({ liveStreamId }: { liveStreamId: string }) => {
  const liveStream = useLiveStreamDocument(liveStreamId);
  const show = useMemo(() => (liveStream ? CurrentShow.Replay.create(liveStream) : undefined), [liveStream]);
  useUpdateAnyVideoCurrentShow(show);
  return !show && <AnyVideoErrorContent />;
};

/** Plays the recording of a show, with a button that opens it in the show room. */
export const LiveReplayVideoContent = ({
  video: { liveStreamId, masterPlaylist },
  shouldPlay,
  muted,
  resizeMode,
  onLoad,
}: VideoPlayerProps<typeof AnyVideoType.LiveReplay>) => {
  const openShow = useCommonAPI().useOpenShow();
  const show = useShowInCurrentAnyVideo();
  const [size, setSize] = useState<VideoSize>();
  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <ReplayPlayer
          id={PlaybackId.replay(liveStreamId)}
          masterPlayList={masterPlaylist}
          shouldPlay={shouldPlay}
          shouldBeMuted={muted}
          loop
          resizeMode={useAnyVideoAdaptiveResizeMode(size, resizeMode)}
          onReady={(known) => {
            setSize(known);
            onLoad();
          }}
          style={StyleSheet.absoluteFill}
        />
        {show && (
          <WatchFullLiveButton title="Watch Replay" paused={!shouldPlay} onPress={() => openShow(show)} />
        )}
      </View>
      <Suspense>
        <ReplayShow liveStreamId={liveStreamId} />
      </Suspense>
    </>
  );
};
