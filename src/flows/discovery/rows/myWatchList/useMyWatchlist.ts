import { useObservable } from '@/services/observables/useObservable';
import { myWatchlist$ } from './myWatchlist$';

/** Empty until it has loaded. All callers share one subscription. */
export const useMyWatchlist = () => useObservable(() => myWatchlist$(), 'currentUser:myWatchlist', []);
