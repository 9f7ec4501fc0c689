import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useCurrentShow } from './useCurrentShow';

/** It stays the same object while the show's document changes. */
export const useCurrentShowRef = () =>
  useAutoUpdatingRef(CurrentShow.toShowRef(useCurrentShow()), isShallowEqual).current;
