import { useObservable } from '@/services/observables/useObservable';
import { currentUserCategories$ } from './currentUserCategories$';

export const useCurrentUserCategories = () =>
  useObservable(currentUserCategories$, 'current-user-categories', null);
