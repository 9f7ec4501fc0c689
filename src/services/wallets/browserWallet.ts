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

const ask = async (method: string, params?: unknown[]) => {
  if (!globalThis.ethereum) throw new Error('This browser has no wallet.');
  return globalThis.ethereum.request({ method, params }).catch(throwWalletFailure);
};

export const hasBrowserWallet = () => globalThis.ethereum !== undefined;

export const connectBrowserWallet = async (): Promise<ConnectedWallet> => {
  const accounts = (await ask('eth_requestAccounts')) as string[];
  const chainId = Number(await ask('eth_chainId'));
  return {
    chainId,
    accounts,
    signMessage: async (message, address) => String(await ask('personal_sign', [toHex(message), address])),
    // Ignore a failure: not every wallet can revoke a permission.
    end: () => ask('wallet_revokePermissions', [{ eth_accounts: {} }]).then(() => {}, onErrorIgnore),
  };
};
