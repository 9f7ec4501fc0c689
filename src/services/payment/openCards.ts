import { config } from '@/services/environment';
import type { Cards } from './Cards';

/** The card vendor's own fields; a build for development without its key takes test cards. */
export const openCards = async (): Promise<Cards> => {
  const key = config.stripePublishableKey();
  if (key) return (await import('./openStripeCards')).openStripeCards(key);
  if (config.isProd)
    throw new Error('This build has no card service: set EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY.');
  return (await import('./openTestCards')).openTestCards();
};
