import { useObservable } from '@/services/observables/useObservable';
import { myWatchlist$ } from './myWatchlist$';

/** Empty until it is known. All callers share one list. */
export const useMyWatchlist = () => useObservable(() => myWatchlist$(), 'currentUser:myWatchlist', []);
