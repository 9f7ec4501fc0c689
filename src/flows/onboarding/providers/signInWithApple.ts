import { cloud } from '@/services/cloud';
import { openAppleSignIn } from '@/services/signIn/openAppleSignIn';
import { kAppleAuthProviderId } from './kAppleAuthProviderId';
import type { ProviderSignInOptions, ProviderSignInResult } from './ProviderSignInResult';

/** Signs in with an Apple account. Resolves to undefined if the user cancels. */
export const signInWithApple = async ({ onLoginBegin, onLoginEnd }: ProviderSignInOptions = {}) => {
  onLoginBegin?.(kAppleAuthProviderId);
  const { idToken, nonce } = await openAppleSignIn();
  if (!idToken) return;
  const credential = await cloud.auth.signInWithCredential({
    providerId: kAppleAuthProviderId,
    idToken,
    nonce,
  });
  const result: ProviderSignInResult = { providerId: kAppleAuthProviderId, credential, scene: 'apple' };
  onLoginEnd?.(result);
  return result;
};
