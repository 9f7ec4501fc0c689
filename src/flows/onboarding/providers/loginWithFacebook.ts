import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { cloud } from '@/services/cloud';
import { openFacebookSignIn } from '@/services/signIn/openFacebookSignIn';
import type { ProviderSignInOptions, ProviderSignInResult } from './ProviderSignInResult';

/** Signs in with a Facebook account. Resolves to undefined if the user cancels. */
export const loginWithFacebook = async ({ onLoginBegin, onLoginEnd }: ProviderSignInOptions = {}) => {
  const providerId = cloud.firebaseFull.auth.FacebookAuthProvider.PROVIDER_ID;
  const linkId = await getSavedShareLinkId();
  onLoginBegin?.(providerId, linkId);
  const accessToken = await openFacebookSignIn(['public_profile', 'email']);
  if (!accessToken) return;
  const credential = await cloud.auth.signInWithCredential({ providerId: 'facebook.com', accessToken });
  const result: ProviderSignInResult = { providerId, credential, linkId, scene: 'facebook' };
  onLoginEnd?.(result);
  return result;
};
