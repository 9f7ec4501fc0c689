import { useObservable } from '@/services/observables/useObservable';
import { allEnabledSellerCategories$ } from './allEnabledSellerCategories$';

/** In their order, which all readers share: sort a copy. */
export const useAllEnabledSellerCategories = () =>
  useObservable(allEnabledSellerCategories$, 'all-enabled-seller-categories');
