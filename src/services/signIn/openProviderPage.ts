import { randomUUID } from 'expo-crypto';
import { isWeb, localBackendUrl } from '@/services/environment';
import { openSignInWindow } from './openSignInWindow';
import { signInReturnAddress } from './signInReturnAddress';

interface Provider {
  id: 'apple.com' | 'facebook.com' | 'patreon' | 'wallet';
  /** The provider's sign-in page. Without a `clientId`, a page of the local backend takes its place. */
  page: string;
  clientId: string;
  redirectUrl?: string;
}

const BACKED_OUT = ['access_denied', 'user_cancelled_authorize'];

/** Opens a provider's sign-in page. Resolves to the parameters that it returns, or to undefined if the user cancels. */
export const openProviderPage = async (provider: Provider, params: Record<string, string>) => {
  const { id, clientId, redirectUrl } = provider;
  if (!clientId && !localBackendUrl) throw new Error('This way to sign in is not available.');
  const page = clientId ? provider.page : `${localBackendUrl}/sign-in/${id}`;
  // `signed-in.html` reads from this prefix whether a browser waits for the result, or the app on a phone.
  const state = (isWeb ? 'web-' : '') + randomUUID();
  const query = new URLSearchParams({
    ...params,
    client_id: clientId,
    redirect_uri: redirectUrl || signInReturnAddress(),
    state,
  });
  const address = await openSignInWindow(`${page}?${query}`);
  if (!address) return;
  const [, ...parts] = address.split(/[?#]/);
  const result = new URLSearchParams(parts.join('&'));
  if (result.get('state') !== state)
    throw new Error('This was the answer to another sign-in. Please try again.');
  const error = result.get('error');
  if (error && !BACKED_OUT.includes(error)) throw new Error(result.get('error_description') ?? error);
  return error ? undefined : result;
};
