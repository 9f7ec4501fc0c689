import { useEffect, useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { PlayIcon } from '@/components/playback/playbackIcons';
import { useContinuePlayback } from '@/components/playback/useContinuePlayback';
import { useKeepAwake } from '@/components/playback/useKeepAwake';
import { useMuteRefusedVideo } from '@/components/playback/useMuteRefusedVideo';
import { Video } from '@/components/playback/Video';
import type { PlaybackState, VideoHandle } from '@/components/playback/VideoProps';
import { currentVideoProgress$ } from '@/flows/showcase/context/currentVideoProgress$';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface VideoCanvasProps {
  /** The playback id. */
  id: string;
  url: string;
  shouldPlay: boolean;
  shouldBeMuted: boolean;
}

/** Plays the video of a show that is not on air, in a loop. */
export const VideoCanvas = ({ id, url, shouldPlay, shouldBeMuted }: VideoCanvasProps) => {
  const [muted, setMuted] = useBehaviorSubject(useShowCaseContext().muted$);
  const muteRefused = useMuteRefusedVideo();
  const isMobile = useIsMobileLayout();
  const player = useRef<VideoHandle>(null);
  const [isPaused, setIsPaused] = useState(false);
  useKeepAwake('video-canvas');
  useEffect(() => currentVideoProgress$.next({ id, progress: 0 }), [id]);

  const remember = useContinuePlayback({ player, id, shouldPlay });
  const follow = (state: PlaybackState) => {
    remember(state);
    const { status, position, duration } = state;
    setIsPaused(status === 'paused');
    if (status !== 'playing' || !duration) return;
    currentVideoProgress$.next({ id, progress: position / duration });
  };
  const playWithSound = () => {
    setMuted(false);
    player.current?.play();
  };
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.touch} onPress={playWithSound}>
      <Video
        ref={player}
        uri={url}
        shouldPlay={shouldPlay}
        muted={muted || shouldBeMuted}
        loop
        fit={isMobile ? 'cover' : 'contain'}
        onStateChange={follow}
        onStartRefused={muteRefused}
        style={StyleSheet.absoluteFill}
      />
      {isPaused && Platform.OS === 'web' && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.paused]}>
          <PlayIcon width={60} height={60} />
        </View>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  touch: { flex: 1, cursor: 'auto' },
  paused: { alignItems: 'center', justifyContent: 'center' },
});
