import { firstLetterOrEmoji } from './firstLetterOrEmoji';
import type { ProfileNames } from './Profile';

interface NicknameOptions {
  noStoreFrontName?: boolean;
  noTrailingDot?: boolean;
  suffix?: string;
}

/** "Ann L." with the suffix, or the store's name without it. */
export const nicknameWithInitial = (
  { firstName = '', lastName, storeFrontName }: ProfileNames,
  { noStoreFrontName, noTrailingDot, suffix = '' }: NicknameOptions = {},
) => {
  if (storeFrontName && !noStoreFrontName) return storeFrontName;
  const initial = lastName && `${firstLetterOrEmoji(lastName).toUpperCase()}${noTrailingDot ? '' : '.'}`;
  return [firstName, initial].filter(Boolean).join(' ') + suffix;
};
