import type { CloudFunction } from '@backend/hub/session';
import { messageFunctions } from './messages';
import { referralFunctions } from './referrals';
import { sellerApplicationFunctions } from './sellerApplications';
import { trackingFunctions } from './tracking';

/** The callable functions of every feature, by the name under which the app calls them. */
export const allFunctions: Record<string, CloudFunction> = {
  ...referralFunctions,
  ...trackingFunctions,
  ...messageFunctions,
  ...sellerApplicationFunctions,
};
