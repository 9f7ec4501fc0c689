import type { CloudFunction } from '@backend/hub/session';
import { referralFunctions } from './referrals';
import { sellerApplicationFunctions } from './sellerApplications';

/** The callable functions of every feature, by the name under which the app calls them. */
export const allFunctions: Record<string, CloudFunction> = {
  ...referralFunctions,
  ...sellerApplicationFunctions,
};
