export interface VideoPlaybackStatus {
  isPlaying: boolean;
  positionMillis: number;
  /** Also true if the video can't be played at all. */
  didJustFinish: boolean;
}

export interface IntroVideoProps {
  /** Called ten times a second, and at the end. */
  onVideoPlaybackStatusChange: (status: VideoPlaybackStatus) => void;
}
