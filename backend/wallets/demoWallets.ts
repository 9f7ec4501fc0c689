import { keccak256 } from './keccak256';
import { openWallet, type PrivateWallet } from './personalMessage';

export interface DemoWallet extends PrivateWallet {
  name: string;
  /** 1 is the main network. */
  chainId: number;
}

const walletOf = (name: string, chainId = 1): DemoWallet => ({
  name,
  chainId,
  ...openWallet(BigInt(`0x${keccak256(Buffer.from(name)).toString('hex')}`)),
});

let wallets: DemoWallet[] | undefined;
/** Created on first use, because computing their keys takes a moment. */
export const demoWallets = () =>
  (wallets ??= [walletOf('Robot collector'), walletOf('Empty pockets'), walletOf('Test network', 5)]);
