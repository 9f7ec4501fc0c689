import { config } from '@/services/environment';

/** How a wallet app sends its owner back. It names no page: the gate that waits for the answer stays open. */
export const walletReturnAddress = () => `${config.scheme}://`;
