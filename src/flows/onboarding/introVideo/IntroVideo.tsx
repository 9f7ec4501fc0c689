import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';
import type { IntroVideoProps } from './VideoPlaybackStatus';

const video = require('@/flows/onboarding/assets/appLaunch.mp4');

const IntroVideo = ({ onVideoPlaybackStatusChange }: IntroVideoProps) => {
  const player = useVideoPlayer(video, (starting) => {
    starting.muted = true;
    starting.timeUpdateEventInterval = 0.1;
    starting.play();
  });
  const report = (didJustFinish: boolean) =>
    onVideoPlaybackStatusChange({
      isPlaying: player.playing,
      positionMillis: player.currentTime * 1000,
      didJustFinish,
    });
  useEventListener(player, 'timeUpdate', () => report(false));
  useEventListener(player, 'playToEnd', () => report(true));
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && report(true));
  return (
    <VideoView player={player} contentFit="cover" nativeControls={false} style={StyleSheet.absoluteFill} />
  );
};
export default IntroVideo;
