import { useState } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

const identifierOf = (show: CurrentShow | undefined) => show && showInfo(show).identifier;

/** The row's selected show: the viewer's choice, or the first one if there is no choice or it has disappeared. */
export const useSelectedShow = (shows: CurrentShow[]) => {
  const [identifier, setIdentifier] = useState<string>();
  const place = shows.findIndex((show) => identifierOf(show) === identifier);
  const selected = shows[place] ?? shows[0];
  const at = (distance: 1 | -1) => (Math.max(place, 0) + distance + shows.length) % shows.length;
  const present = identifierOf(selected);
  if (present !== identifier) setIdentifier(present);
  return {
    selected,
    neighbours: shows.length > 1 ? [shows[at(-1)], shows[at(1)]] : [],
    select: (show: CurrentShow | undefined) => setIdentifier(identifierOf(show)),
    /** Selects the next or previous show, wrapping around. Returns its index, or undefined if there is no other. */
    step: (distance: 1 | -1) => {
      if (shows.length < 2) return undefined;
      const next = at(distance);
      setIdentifier(identifierOf(shows[next]));
      return next;
    },
  };
};
