import { fetchWithTimeout, withTimeout } from '@/api/runtime';
import type { CardToTokenize } from '@/services/native/bridgeTypes';

interface TokenResponse {
  id?: string;
  error?: { message?: string };
}

/** Requests a token from the payment provider. The card's data is only sent there, and stored nowhere. */
export const requestCardToken = async (
  publishableKey: string,
  { card, cvv, exp, billingAddress }: CardToTokenize,
): Promise<string> => {
  const [month, year] = exp.split('/');
  const fields = {
    number: card.replaceAll(' ', ''),
    exp_month: month,
    exp_year: year,
    cvc: cvv,
    name: `${billingAddress.firstName} ${billingAddress.lastName}`.trim(),
    address_line1: billingAddress.streetAddress,
    address_line2: billingAddress.extendedAddress,
    address_city: billingAddress.locality,
    address_state: billingAddress.region,
    address_zip: billingAddress.postalCode,
    address_country: billingAddress.countryName,
  };
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) if (value) form.append(`card[${name}]`, value);

  const response = await fetchWithTimeout('https://api.stripe.com/v1/tokens', {
    method: 'POST',
    headers: {
      authorization: `Bearer ${publishableKey}`,
      'content-type': 'application/x-www-form-urlencoded',
    },
    body: form.toString(),
  });
  // A proxy in between may respond with an HTML page instead of JSON.
  const result: TokenResponse = await withTimeout(() => response.json()).catch(() => ({}));
  if (response.ok && result.id) return result.id;
  throw new Error(result.error?.message ?? 'The card could not be checked. Please try again.');
};
