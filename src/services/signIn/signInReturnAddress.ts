import { config, isWeb } from '@/services/environment';

/**
 * The URL to which a provider's page redirects. The provider adds tokens to it, so no route of the app may handle it.
 */
export const signInReturnAddress = () =>
  isWeb ? `${location.origin}/signed-in.html` : `${config.scheme}://signed-in`;

/** The same for providers that only redirect to web URLs. On a phone, this page passes the result on to the app. */
export const signInReturnPage = () => (isWeb ? signInReturnAddress() : `${config.url}/signed-in.html`);
