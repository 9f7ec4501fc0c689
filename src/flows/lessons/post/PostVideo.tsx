import { useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Video } from '@/components/playback/Video';
import type { PlaybackState, VideoHandle } from '@/components/playback/VideoProps';
import type { OnboardingPushPostItem } from '@/domain/onboardingPosts/OnboardingPushPostItem';
import { lessonsDebug as debug } from '@/flows/lessons/lessonsDebug';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { Cover, MediaBox } from './MediaBox';
import { VideoOverlay } from './overlays';

interface PostVideoProps {
  item: OnboardingPushPostItem;
  /** False while another post lies over this one. */
  play: boolean;
  /** Called when the video plays, and also when it fails: the countdown has to start either way. */
  onStarted: () => void;
}

export const PostVideo = ({ item, play, onStarted }: PostVideoProps) => {
  const player = useRef<VideoHandle>(null);
  const isAppActive = useIsAppActive();
  const [phase, setPhase] = useState<'cover' | 'running' | 'ended'>('cover');
  // Browsers don't start a video with sound by themselves.
  const [muted, setMuted] = useState(Platform.OS === 'web');
  const [videoSize, setVideoSize] = useState(item.videoSize);

  const onStateChange = ({ status, error }: PlaybackState) => {
    if (status === 'error') debug.error('%s', error);
    if (status === 'error' || status === 'playing') onStarted();
    if (status === 'playing') setPhase('running');
    if (status !== 'ended') return;
    debug('playing back finished');
    setPhase('ended');
  };
  const playFromStart = () => {
    setMuted(false);
    player.current?.seek(0);
  };
  return (
    <MediaBox shape={videoSize}>
      <Video
        ref={player}
        uri={item.videoUrl ?? ''}
        shouldPlay={play && isAppActive && phase !== 'ended'}
        muted={muted}
        controls={phase === 'running'}
        fit="contain"
        onStateChange={onStateChange}
        onReady={(size) => setVideoSize((known) => known ?? size)}
        style={StyleSheet.absoluteFill}
      />
      {phase === 'cover' && <Cover uri={item.coverImageUrl} />}
      {phase !== 'running' && <VideoOverlay onPlay={playFromStart} />}
    </MediaBox>
  );
};
