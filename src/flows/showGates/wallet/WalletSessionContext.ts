import { createContext, type RefObject, useContext } from 'react';
import { connectBrowserWallet } from '@/services/wallets/browserWallet';
import type { ConnectedWallet } from '@/services/wallets/ConnectedWallet';
import { connectWalletApp } from '@/services/wallets/connectWalletApp';
import { WalletProvider } from '@/services/wallets/WalletProvider';

/** The connected wallet, if any. */
export const WalletSessionContext = createContext<RefObject<ConnectedWallet | null>>({ current: null });

export const useWalletSession = () => {
  const session = useContext(WalletSessionContext);
  return {
    open: async (provider: WalletProvider) => {
      session.current ??= await (provider === WalletProvider.MetaMask
        ? connectBrowserWallet()
        : connectWalletApp());
      return session.current;
    },
    end: async () => {
      const wallet = session.current;
      session.current = null;
      await wallet?.end();
    },
  };
};
