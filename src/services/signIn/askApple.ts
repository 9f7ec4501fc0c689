import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { appEnvironment, isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { askProvider } from './askProvider';

const makeNonce = async () => {
  const nonce = randomUUID();
  return { nonce, digest: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce) };
};

/** Safari opens a window only during the press, which is over before a digest is made: keep one ready in advance. */
const prepareNonce = () => (isWeb ? makeNonce().catch(onErrorIgnore) : undefined);
let prepared = prepareNonce();

/** Opens Apple's sign-in. There is no `idToken` if the user cancels. */
export const askApple = async () => {
  const ready = prepared;
  prepared = prepareNonce();
  const { nonce, digest } = (await ready) || (await makeNonce());
  const answer = await askProvider(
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
  return { idToken: answer?.get('id_token'), nonce };
};
