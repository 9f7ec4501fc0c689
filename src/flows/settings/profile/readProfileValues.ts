import { combineLatest, firstValueFrom, map, type Observable } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

export type ProfileValues = Record<
  'username' | 'avatar' | 'firstName' | 'lastName' | 'email' | 'bio',
  string
>;

/** The values of the profile's form, from the user's public and private profile. */
export const profileValues$ = (uid: string): Observable<ProfileValues> =>
  combineLatest([docDataWithId(userProfileDoc(uid)), docDataWithId(userPrivateProfileDoc(uid))]).pipe(
    map(([profile, privateProfile]) => ({
      username: profile.username ?? '',
      avatar: profile.avatar ?? '',
      firstName: profile.firstName ?? '',
      lastName: privateProfile.lastName ?? profile.lastName ?? '',
      email: privateProfile.email ?? '',
      bio: profile.bio ?? '',
    })),
  );

export const readProfileValues = (uid: string) => firstValueFrom(profileValues$(uid));
