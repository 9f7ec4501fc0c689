import { isUsernameChosen } from './isUsernameChosen';
import { nicknameWithInitial } from './nicknameWithInitial';
import type { ProfileNames } from './Profile';

interface ScreenNameOptions {
  preferUsername?: boolean;
  /** Skips a generated username. */
  ignoreSpecialUsername?: boolean;
}

/** The name that screens show: the store's, the username, or "Ann L.". */
export const screenNameOrNicknameWithInitial = (
  profile: ProfileNames & { username?: string | null },
  { preferUsername, ignoreSpecialUsername = true }: ScreenNameOptions = {},
) => {
  const { storeFrontName, username } = profile;
  if (storeFrontName && !preferUsername) return storeFrontName;
  if (username && (!ignoreSpecialUsername || isUsernameChosen(username))) return username;
  return nicknameWithInitial(profile, { noStoreFrontName: true });
};
