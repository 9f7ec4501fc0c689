import { useEffect } from 'react';
import type { useSuggestionKeys as onPhones } from './useSuggestionKeys';

export const useSuggestionKeys: typeof onPhones = (list, field, isOpen) => {
  useEffect(() => {
    if (!isOpen) return;
    const onKey = (event: KeyboardEvent) => {
      const box = list.current as unknown as HTMLElement | null;
      const input = field.current as unknown as HTMLElement | null;
      const stops = [...(box?.querySelectorAll<HTMLElement>('[role=menuitem]') ?? []), input];
      const place = stops.indexOf(document.activeElement as HTMLElement | null);
      const { key, shiftKey, isComposing } = event;
      // From a suggestion, Tab goes on to what follows the field. Back in the field it would select the whole text.
      if (place >= 0 && key === 'Tab' && !shiftKey && stops[place] !== input) return input?.focus();
      const goesUp = key === 'ArrowUp' || (key === 'Tab' && !shiftKey && stops[place] === input);
      if (place < 0 || isComposing || !(goesUp || key === 'ArrowDown')) return;
      // Otherwise the arrow keys would also turn to the next show.
      event.preventDefault();
      stops.at(goesUp ? place - 1 : (place + 1) % stops.length)?.focus();
    };
    document.addEventListener('keydown', onKey, true);
    return () => document.removeEventListener('keydown', onKey, true);
  }, [list, field, isOpen]);
};
