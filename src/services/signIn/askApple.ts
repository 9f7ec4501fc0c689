import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { appEnvironment } from '@/services/environment';
import { askProvider } from './askProvider';

/** Apple's own sign-in. Whoever backs out leaves no token. */
export const askApple = async () => {
  const nonce = randomUUID();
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
      nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
    },
  );
  return { idToken: answer?.get('id_token'), nonce };
};
