import { isUsernameChosen } from './isUsernameChosen';
import { nicknameWithInitial } from './nicknameWithInitial';
import type { ProfileNames } from './Profile';

interface ScreenNameOptions {
  preferUsername?: boolean;
  /** Skips a handle that the user has not chosen. */
  ignoreSpecialUsername?: boolean;
}

/** The name that screens show: store, handle, or "Ann L.". */
export const screenNameOrNicknameWithInitial = (
  profile: ProfileNames & { username?: string | null },
  { preferUsername, ignoreSpecialUsername = true }: ScreenNameOptions = {},
) => {
  const { storeFrontName, username } = profile;
  if (storeFrontName && !preferUsername) return storeFrontName;
  if (username && (!ignoreSpecialUsername || isUsernameChosen(username))) return username;
  return nicknameWithInitial(profile, { noStoreFrontName: true });
};
