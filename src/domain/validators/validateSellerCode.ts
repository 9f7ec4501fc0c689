import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { invalid, type ValidationResult, valid } from './ValidationResult';

export const kSellerCodeLengthLimit = { min: 5, max: 50 } as const;

const { isProfile, isLiveShow, isUpcomingShow, isEvent, isPromotion, isReview, isReplay } = SpecialUrlCode;
const reserved = [isProfile, isLiveShow, isUpcomingShow, isEvent, isPromotion, isReview, isReplay];

/** Validates the code that a seller wants in the store's URL and as a username. */
export const validateSellerCode = (text: string): ValidationResult => {
  const { min, max } = kSellerCodeLengthLimit;
  const code = text.trim();
  if (!code) return invalid('This is required');
  if (!/^[a-z\d._]+$/i.test(code)) return invalid('Only letters, numbers, "." and "_" are allowed');
  if (/^[._]|[._]$/.test(code)) return invalid('Cannot start or end with "." or "_"');
  if (/[._]{2}/.test(code)) return invalid('Consecutive "." or "_" are disallowed');
  if (reserved.some((isReserved) => isReserved(code, true) || isReserved(`${code}_`, true)))
    return invalid('Reserved url code is disallowed');
  if (code.length < min) return invalid(`Must be at least ${min} characters`);
  if (code.length > max) return invalid(`Must be at most ${max} characters`);
  return valid;
};
