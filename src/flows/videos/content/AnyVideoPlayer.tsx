import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { useContinuePlayback } from '@/components/playback/useContinuePlayback';
import { useMuteRefusedVideo } from '@/components/playback/useMuteRefusedVideo';
import { Video } from '@/components/playback/Video';
import type { PlaybackState, VideoHandle, VideoSize } from '@/components/playback/VideoProps';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { makeDebug } from '@/services/debug';
import { useAnyVideoAdaptiveResizeMode } from './useAnyVideoAdaptiveResizeMode';
import type { VideoPlayerProps } from './VideoPlayerProps';

const debug = makeDebug('any-video-clips');

/** Plays a video file in a loop. */
export const AnyVideoPlayer = ({ video, shouldPlay, muted, resizeMode, onLoad }: VideoPlayerProps) => {
  const player = useRef<VideoHandle>(null);
  const muteRefused = useMuteRefusedVideo();
  const [size, setSize] = useState<VideoSize>();
  const [isLoading, setIsLoading] = useState(true);
  const { playbackId = video.id } = anyVideoInfo(video);
  const remember = useContinuePlayback({ player, id: playbackId, shouldPlay });
  const { videoURL } = video;

  const follow = (state: PlaybackState) => {
    remember(state);
    setIsLoading(state.status === 'buffering');
    if (state.error) debug.error('video %s failed to load (url: %s): %s', video.id, videoURL, state.error);
  };
  const fit = useAnyVideoAdaptiveResizeMode(size, resizeMode);
  if (!videoURL) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      <Video
        ref={player}
        uri={videoURL}
        shouldPlay={shouldPlay}
        muted={muted}
        loop
        fit={fit}
        onStateChange={follow}
        onStartRefused={muteRefused}
        onReady={(known) => {
          setSize(known);
          onLoad();
        }}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && shouldPlay && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.loading]}>
          <ActivityIndicator size="large" color={Colors.Lime} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ loading: { alignItems: 'center', justifyContent: 'center' } });
