import { config } from '@/services/environment';
import type { CardFields } from './CardFields';

/**
 * Loads the payment provider's card fields; `element` then displays them. Development builds without the provider's key
 * get fields for test cards.
 */
export const loadCardFields = async (): Promise<CardFields> => {
  const key = config.stripePublishableKey();
  if (key) return (await import('./loadStripeCardFields')).loadStripeCardFields(key);
  if (config.isProd)
    throw new Error('This build has no card service: set EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY.');
  return (await import('./createTestCardFields')).createTestCardFields();
};
