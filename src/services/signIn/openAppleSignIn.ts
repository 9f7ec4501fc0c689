import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { appEnvironment, isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { openProviderPage } from './openProviderPage';

const makeNonce = async () => {
  const nonce = randomUUID();
  return { nonce, digest: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce) };
};

/** Safari opens a window only during the press, which is over before a digest is made: keep one ready in advance. */
const prepareNonce = () => (isWeb ? makeNonce().catch(onErrorIgnore) : undefined);
let prepared = prepareNonce();

/** Opens Apple's sign-in. There is no `idToken` if the user cancels. */
export const openAppleSignIn = async () => {
  const ready = prepared;
  prepared = prepareNonce();
  const { nonce, digest } = (await ready) || (await makeNonce());
  const result = await openProviderPage(
    {
      id: 'apple.com',
      page: 'https://appleid.apple.com/auth/authorize',
      clientId: appEnvironment.appleServiceId,
      redirectUrl: appEnvironment.appleRedirectUrl,
    },
    {
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
      nonce: digest,
    },
  );
  return { idToken: result?.get('id_token'), nonce };
};
