import { type RefObject, useEffect, useRef } from 'react';
import type { PlaybackState, VideoHandle } from './VideoProps';

/** How far each video was watched since the app was started, in milliseconds, by its playback id. */
const positions = new Map<string, number>();

interface ContinuedVideo {
  player: RefObject<VideoHandle | null>;
  /** The playback id. */
  id: string;
  shouldPlay: boolean;
  /** The video opens at its beginning, and moves to the stored position only when it resumes after a pause. */
  startsOver?: boolean;
}

/** Continues a video where it was left, on any page. Call the returned function with each playback state. */
export const useContinuePlayback = ({ player, id, shouldPlay, startsOver = false }: ContinuedVideo) => {
  /** Position reached on this page; missing until the video has loaded. */
  const reached = useRef<number>(undefined);
  useEffect(() => {
    const position = positions.get(id);
    if (!shouldPlay || !position || position === reached.current) return;
    if (!startsOver || reached.current !== undefined) player.current?.seek(position);
  }, [player, id, shouldPlay, startsOver]);

  return ({ status, position, duration }: PlaybackState) => {
    if (duration) reached.current ??= 0;
    if (status === 'ended') positions.delete(id);
    if (status !== 'playing') return;
    reached.current = position;
    positions.set(id, position);
  };
};
