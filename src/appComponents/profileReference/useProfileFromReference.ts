import { useObservable } from '@/services/observables/useObservable';
import { type ProfileReference, profileReferenceKey } from './ProfileReference';
import { profileFromReference$ } from './profileFromReference$';

/** Waits until it is known whether there is such a profile. */
export const useProfileFromReference = (reference: ProfileReference) =>
  useObservable(() => profileFromReference$(reference), profileReferenceKey(reference));
