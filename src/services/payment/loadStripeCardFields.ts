import { loadStripe } from '@stripe/stripe-js/pure';
import type { CardFields } from './CardFields';

let isLoading = false;

/**
 * Requests the provider's script again while it hangs. The browser would let a second request for the same URL wait for
 * the first one, so this one has another URL.
 */
const retryHangingScript = () => {
  const hanging = document.querySelector<HTMLScriptElement>(
    'script[src^="https://js.stripe.com/"][src$=".js"]',
  );
  if (!hanging) return;
  const script = document.createElement('script');
  script.src = `${hanging.src}?retry=${Date.now()}`;
  // `loadStripe` still waits for the first script.
  script.onload = () => hanging.dispatchEvent(new Event('load'));
  document.head.append(script);
};

export const loadStripeCardFields = async (publishableKey: string): Promise<CardFields> => {
  if (isLoading) retryHangingScript();
  isLoading = true;
  const stripe = await loadStripe(publishableKey).finally(() => {
    isLoading = false;
  });
  if (!stripe) throw new Error('Cards cannot be entered right now.');
  const card = stripe
    .elements({ locale: 'en' })
    .create('card', { hidePostalCode: true, style: { base: { fontSize: '18px' } } });
  return {
    element: (place, onChange) => {
      card.on('change', ({ complete, error }) => onChange({ complete, error: error?.message }));
      card.mount(place);
      return () => {
        card.off('change');
        card.unmount();
      };
    },
    tokenize: async ({ name, billingAddress }) => {
      const { token, error } = await stripe.createToken(card, {
        name,
        address_city: billingAddress.city,
        address_line1: billingAddress.line1,
        address_line2: billingAddress.line2 ?? undefined,
        address_country: billingAddress.country,
        address_state: billingAddress.state,
        address_zip: billingAddress.postalCode,
      });
      if (error) throw new Error(error.message);
      return { id: token.id, last4: token.card?.last4 };
    },
  };
};
