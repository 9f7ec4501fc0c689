import { useContext } from 'react';
import { map, of } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { showEvent$ } from '@/services/shows/showEvent$';
import { EventNameContext } from './EventNameContext';

export const useEventName = (eventId: string): string | undefined => {
  const given = useContext(EventNameContext);
  const read = () => (given ? of(given) : showEvent$(eventId).pipe(map(({ name }) => name)));
  const name = useObservable<string | undefined, null>(read, `useEventName/${eventId}`, null);
  return given ?? name ?? undefined;
};
