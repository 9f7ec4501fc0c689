import {
  OWNERSHIP_PROOF_LIFETIME,
  type OwnershipProof,
  ownershipMessage,
} from '@/domain/show/ownershipMessage';
import type { ConnectedWallet } from './ConnectedWallet';

const MAIN_NETWORK = 1;

/** Asks the wallet's owner to sign that the wallet's first account belongs to this user. */
export const signMessage = async (userId: string, wallet: ConnectedWallet): Promise<OwnershipProof> => {
  const [address] = wallet.accounts;
  if (wallet.chainId !== MAIN_NETWORK) throw new Error('Only Ethereum Mainnet is supported');
  if (!address) throw new Error('This wallet has no account.');
  const expiredAt = new Date(Date.now() + OWNERSHIP_PROOF_LIFETIME).toISOString();
  const signature = await wallet.signMessage(ownershipMessage(userId, { address, expiredAt }), address);
  return { address, expiredAt, signature };
};
