import { useObservable } from '@/services/observables/useObservable';
import { type ProfileReference, profileReferenceKey } from './ProfileReference';
import { profileFromReference$ } from './profileFromReference$';

/** Suspends until the profile has loaded; null if it doesn't exist. */
export const useProfileFromReference = (reference: ProfileReference) =>
  useObservable(() => profileFromReference$(reference), profileReferenceKey(reference));
