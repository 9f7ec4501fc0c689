import { useObservable } from '@/services/observables/useObservable';
import { isFollowing$ } from './isFollowing$';

/** False until it is known. */
export const useIsFollowing = (uid: string) => useObservable(isFollowing$(uid), `is-following-${uid}`, false);
