import type { FilmProps } from '@/components/playback/FilmProps';
import type { AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';

/** What the players of all kinds of videos take. */
export interface VideoPlayerProps<Type extends AnyVideoType = AnyVideoType> {
  video: Extract<AnyVideo, { type: Type }>;
  shouldPlay: boolean;
  muted: boolean;
  /** Without one it follows from the video's shape. */
  resizeMode?: FilmProps['fit'];
  /** The video can be seen now. */
  onLoad: () => void;
}
