import type { BillingAddress } from '@/api/models/money';
import { config } from '@/services/environment';
import type { CardToTokenize } from '@/services/native/bridgeTypes';
import { TolvBridge } from '@/services/native/TolvBridge';
import { tokenOfTestCard } from '@/wire/testCards';

interface TypedCard extends Pick<CardToTokenize, 'card' | 'cvv' | 'exp'> {
  billingAddress: BillingAddress;
}

/** Returns a token for a card that was typed into the app. Development builds without a key accept test cards. */
export const tokenizeCreditCardToStripe = async (
  publishableKey: string,
  { card, cvv, exp, billingAddress }: TypedCard,
): Promise<string> => {
  if (!publishableKey && !config.isProd) return tokenOfTestCard(card).id;
  return TolvBridge.tokenizeCreditCardToStripe(publishableKey, {
    card,
    cvv,
    exp,
    billingAddress: {
      firstName: billingAddress.firstName,
      lastName: billingAddress.lastName,
      streetAddress: billingAddress.line1,
      extendedAddress: billingAddress.line2 ?? '',
      locality: billingAddress.city,
      region: billingAddress.state,
      countryName: billingAddress.country ?? '',
      postalCode: billingAddress.postalCode,
    },
  });
};
