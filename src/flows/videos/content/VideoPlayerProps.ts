import type { VideoProps } from '@/components/playback/VideoProps';
import type { AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';

/** Props that the players of all types of videos share. */
export interface VideoPlayerProps<Type extends AnyVideoType = AnyVideoType> {
  video: Extract<AnyVideo, { type: Type }>;
  shouldPlay: boolean;
  muted: boolean;
  /** Only used until the video's size is known; then its aspect ratio decides. */
  resizeMode?: VideoProps['fit'];
  /** Called when the video has become visible. */
  onLoad: () => void;
}
