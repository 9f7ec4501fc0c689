import { useState } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { lastingShowId } from '@/domain/show/lastingShowId';
import { showInfo } from '@/domain/show/showInfo';

const identifierOf = (show: CurrentShow | undefined) => show && showInfo(show).identifier;

/**
 * The row's selected show: the viewer's choice, or the first one if there is no choice or it has disappeared. While the
 * viewer is paying in its preview, it stays selected even if it has ended and left the row.
 */
export const useSelectedShow = (shows: CurrentShow[]) => {
  const [last, setLast] = useState<CurrentShow>();
  const [isPaying, setPaying] = useState(false);
  const identifier = identifierOf(last);
  const selected =
    shows.find((show) => identifierOf(show) === identifier) ??
    // Once an announced show is on air, the row has its live show instead.
    shows.find((show) => lastingShowId(show) === identifier) ??
    (isPaying ? last : shows[0]);
  const place = selected ? shows.indexOf(selected) : -1;
  // If the selected show has left the row, the first show is next, and the last one is previous.
  const at = (distance: 1 | -1) =>
    distance > 0 ? (place + 1) % shows.length : (place > 0 ? place : shows.length) - 1;
  const hasOthers = shows.length > (place < 0 ? 0 : 1);
  if (identifierOf(selected) !== identifier) setLast(selected);
  return {
    selected,
    neighbours: hasOthers ? [shows[at(-1)], shows[at(1)]] : [],
    select: setLast,
    setPaying,
    /** Selects the next or previous show, wrapping around. Returns its index, or undefined if there is no other. */
    step: (distance: 1 | -1) => {
      if (!hasOthers) return undefined;
      const next = at(distance);
      setLast(shows[next]);
      return next;
    },
  };
};
