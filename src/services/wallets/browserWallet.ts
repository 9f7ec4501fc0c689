import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { type ConnectedWallet, WalletClosedError } from './ConnectedWallet';

/** What a wallet puts into the pages of the browser that it extends. */
interface BrowserWallet {
  request(call: { method: string; params?: unknown[] }): Promise<unknown>;
}
declare global {
  var ethereum: BrowserWallet | undefined;
}

const USER_REJECTED = 4001;

const ask = async (method: string, params?: unknown[]) => {
  if (!globalThis.ethereum) throw new Error('This browser has no wallet.');
  try {
    return await globalThis.ethereum.request({ method, params });
  } catch (failure) {
    // Wallets fail with plain records.
    const { code, message = 'The wallet could not answer.' } = failure as { code?: number; message?: string };
    throw code === USER_REJECTED ? new WalletClosedError(message) : new Error(message);
  }
};

const toHex = (text: string) =>
  Array.from(new TextEncoder().encode(text), (byte) => byte.toString(16).padStart(2, '0')).join('');

export const hasBrowserWallet = () => globalThis.ethereum !== undefined;

export const connectBrowserWallet = async (): Promise<ConnectedWallet> => {
  const accounts = (await ask('eth_requestAccounts')) as string[];
  const chainId = Number(await ask('eth_chainId'));
  return {
    chainId,
    accounts,
    signMessage: async (message, address) =>
      String(await ask('personal_sign', [`0x${toHex(message)}`, address])),
    // Not every wallet can take a permission back.
    end: () => ask('wallet_revokePermissions', [{ eth_accounts: {} }]).then(() => {}, onErrorIgnore),
  };
};
