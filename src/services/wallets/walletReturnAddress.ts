import { config } from '@/services/environment';

/** The URL that returns from a wallet app. It names no page, so the page that waits for the wallet stays open. */
export const walletReturnAddress = () => `${config.scheme}://`;
