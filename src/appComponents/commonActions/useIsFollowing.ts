import { useObservable } from '@/services/observables/useObservable';
import { isFollowing$ } from './isFollowing$';

/** Returns false until the answer has loaded. */
export const useIsFollowing = (uid: string) => useObservable(isFollowing$(uid), `is-following-${uid}`, false);
