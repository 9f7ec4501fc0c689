import { useObservable } from '@/services/observables/useObservable';
import { allEnabledSellerCategories$ } from './allEnabledSellerCategories$';

/** In display order. All callers share the array, so copy it before sorting. */
export const useAllEnabledSellerCategories = () =>
  useObservable(allEnabledSellerCategories$, 'all-enabled-seller-categories');
