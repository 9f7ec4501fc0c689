import { of } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { useObservable } from '@/services/observables/useObservable';
import { userProfile$ } from '@/services/profiles/userProfile$';

/** Anybody's public profile; null without a uid. */
export const useUserProfile = (uid: string | null | undefined, initial?: Profile | null): Profile | null =>
  useObservable(uid ? userProfile$(uid) : of(null), `users/${uid || '__none__'}/profile`, initial);
