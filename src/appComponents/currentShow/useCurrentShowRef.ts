import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useCurrentShow } from './useCurrentShow';

/** A reference to the current show, which stays the same object when the show's document changes. */
export const useCurrentShowRef = () =>
  useAutoUpdatingRef(CurrentShow.toShowRef(useCurrentShow()), isShallowEqual).current;
