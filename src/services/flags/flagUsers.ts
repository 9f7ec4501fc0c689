import { defer, firstValueFrom } from 'rxjs';
import type { Timestamp } from '@/domain/basics/Timestamp';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { appEnvironment, config } from '@/services/environment';
import { shareReplayWithDelay } from '@/services/observables/shareReplayWithDelay';
import AppStorage, { Key } from '@/services/storage/AppStorage';

/** The user for whom the flag service evaluates the flags. */
export interface FlagUser {
  userID?: string;
  email?: string;
  appVersion?: string;
  custom?: Record<string, string | boolean | undefined>;
}

const readOrMakeInstallationUser = async (): Promise<FlagUser> => {
  const stored = await AppStorage.getJSONData<FlagUser>(Key.statsigInstallationUser);
  if (stored) return stored;
  const user: FlagUser = {
    email: `${Math.random()}@${config.installationMailDomain}`,
    appVersion: appEnvironment.version,
    custom: { createdAt: new Date().toISOString() },
  };
  await AppStorage.storeJSONData(Key.statsigInstallationUser, user);
  return user;
};

/** The flag user of this device while nobody is signed in. It is stored until the next sign-out. */
export const initStatsigUser$ = defer(readOrMakeInstallationUser).pipe(
  shareReplayWithDelay({ bufferSize: 1 }, 100_000),
);
export const installationUser = () => firstValueFrom(initStatsigUser$);

const isoText = (time?: Timestamp) => time?.toDate().toISOString();

/** Never contains the user's own e-mail address. */
export const flagUserOf = (profile: Profile & { updatedAt?: Timestamp }): FlagUser => ({
  userID: profile.id,
  email: kPrivateEmailPlaceholder,
  appVersion: appEnvironment.version,
  custom: {
    userID: profile.id,
    isSeller: isSeller(profile),
    createdAt: isoText(profile.createdAt),
    updatedAt: isoText(profile.updatedAt),
  },
});
