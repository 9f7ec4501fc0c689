import type { EligibleNfts } from '@/api/models/shows';
import type { OwnershipProof } from '@/domain/show/ownershipMessage';
import type { WalletProvider } from '@/services/wallets/WalletProvider';

export type WalletParamList = {
  chooseWallet: { liveStreamId: string };
  connect: { liveStreamId: string; providerType: WalletProvider };
  chooseNFT: { liveStreamId: string; nfts: EligibleNfts['nfts'] } & OwnershipProof;
  walletError: { message?: string };
};
