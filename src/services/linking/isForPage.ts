import { isSignInAnswer } from '@/services/signIn/isSignInAnswer';
import { signInReturnAddress } from '@/services/signIn/signInReturnAddress';
import { walletReturnAddress } from '@/services/wallets/walletReturnAddress';
import { pathOfUrl } from './pathOfUrl';

/**
 * Whether a link that reaches a phone's app opens a page. The others answer what the app has asked elsewhere, and may
 * sign somebody in; the cloud's captcha comes back by an address of its own.
 */
export const isForPage = (url: string) =>
  pathOfUrl(url) !== url &&
  !url.startsWith(signInReturnAddress()) &&
  !isSignInAnswer(url) &&
  url !== walletReturnAddress();
