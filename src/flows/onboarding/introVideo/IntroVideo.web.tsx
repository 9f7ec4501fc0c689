import { type CSSProperties, useEffect, useRef } from 'react';
import type { IntroVideoProps } from './VideoPlaybackStatus';

const upright = require('@/flows/onboarding/assets/appLaunch.webm');
const wide = require('@/flows/onboarding/assets/appLaunch-wide.webm');

/** Muted: before the user's first tap, browsers don't start a video with sound. */
const IntroVideo = ({ onVideoPlaybackStatusChange }: IntroVideoProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const report = () => {
      const { currentTime = 0, paused = true } = video.current ?? {};
      onVideoPlaybackStatusChange({
        isPlaying: !paused,
        positionMillis: currentTime * 1000,
        didJustFinish: false,
      });
    };
    const timer = setInterval(report, 100);
    return () => clearInterval(timer);
  }, [onVideoPlaybackStatusChange]);
  const end = () => onVideoPlaybackStatusChange({ isPlaying: false, positionMillis: 0, didJustFinish: true });
  return (
    <video
      ref={video}
      src={window.innerWidth > window.innerHeight ? wide : upright}
      autoPlay
      muted
      playsInline
      onEnded={end}
      onError={end}
      style={cover}
    />
  );
};
export default IntroVideo;

const cover: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };
