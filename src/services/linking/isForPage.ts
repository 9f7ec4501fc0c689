import { isSignInRedirect } from '@/services/signIn/isSignInRedirect';
import { signInReturnAddress } from '@/services/signIn/signInReturnAddress';
import { walletReturnAddress } from '@/services/wallets/walletReturnAddress';
import { pathOfUrl } from './pathOfUrl';

/**
 * Whether a link that opens the phone app leads to a page. The others return from a sign-in, a wallet app or the
 * cloud's captcha, which has its own URL scheme.
 */
export const isForPage = (url: string) =>
  pathOfUrl(url) !== url &&
  !url.startsWith(signInReturnAddress()) &&
  !isSignInRedirect(url) &&
  url !== walletReturnAddress();
