import { type RefObject, useEffect, useRef } from 'react';
import type { FilmHandle, PlaybackState } from './FilmProps';

/** How far each video was watched in this run, in milliseconds, by its playback id. */
const positions = new Map<string, number>();

interface ContinuedFilm {
  film: RefObject<FilmHandle | null>;
  /** The playback id. */
  id: string;
  shouldPlay: boolean;
  /** It opens at its beginning, and goes on only after a rest. */
  startsOver?: boolean;
}

/** A video goes on where it was left, on whichever page that was. Give it the film's states. */
export const useContinuePlayback = ({ film, id, shouldPlay, startsOver = false }: ContinuedFilm) => {
  /** Missing until the film has loaded. */
  const reached = useRef<number>(undefined);
  useEffect(() => {
    const position = positions.get(id);
    if (!shouldPlay || !position || position === reached.current) return;
    if (!startsOver || reached.current !== undefined) film.current?.seek(position);
  }, [film, id, shouldPlay, startsOver]);

  return ({ status, position, duration }: PlaybackState) => {
    if (duration) reached.current ??= 0;
    if (status === 'ended') positions.delete(id);
    if (status !== 'playing') return;
    reached.current = position;
    positions.set(id, position);
  };
};
