import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { ConnectedWallet } from './ConnectedWallet';
import { throwWalletFailure } from './throwWalletFailure';
import { toHex } from './toHex';

/** The object that a wallet extension adds to every page of the browser. */
interface BrowserWallet {
  request(call: { method: string; params?: unknown[] }): Promise<unknown>;
}
declare global {
  var ethereum: BrowserWallet | undefined;
}

const request = async (method: string, params?: unknown[]) => {
  if (!globalThis.ethereum) throw new Error('This browser has no wallet.');
  return globalThis.ethereum.request({ method, params }).catch(throwWalletFailure);
};

export const hasBrowserWallet = () => globalThis.ethereum !== undefined;

export const connectBrowserWallet = async (): Promise<ConnectedWallet> => {
  const accounts = (await request('eth_requestAccounts')) as string[];
  const chainId = Number(await request('eth_chainId'));
  return {
    chainId,
    accounts,
    signMessage: async (message, address) =>
      String(await request('personal_sign', [toHex(message), address])),
    // Ignore a failure: not every wallet can revoke a permission.
    end: () => request('wallet_revokePermissions', [{ eth_accounts: {} }]).then(() => {}, onErrorIgnore),
  };
};
