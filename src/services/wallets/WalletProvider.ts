export const WalletProvider = {
  WalletConnect: 'walletconnect',
  WalletLink: 'walletlink',
  Torus: 'torus',
  MetaMask: 'metamask',
} as const;
export type WalletProvider = (typeof WalletProvider)[keyof typeof WalletProvider];
