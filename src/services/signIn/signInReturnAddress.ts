import { config, isWeb } from '@/services/environment';

/** Where a provider's page leads back to. It carries secrets: no page of the app opens there. */
export const signInReturnAddress = () =>
  isWeb ? `${location.origin}/signed-in.html` : `${config.scheme}://signed-in`;

/** For providers that lead back to web addresses only: on a phone this page hands the answer on to the app. */
export const signInReturnPage = () => (isWeb ? signInReturnAddress() : `${config.url}/signed-in.html`);
