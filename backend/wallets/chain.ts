import type { Documents } from '@backend/market';

export interface Token {
  contract: string;
  tokenId: string;
  imageUri: string;
}

/** What a wallet holds. The documents stand in for the public chain. */
export const tokensOf = (documents: Documents, address: string): Token[] =>
  (documents.get(`nftFakers/${address.toLowerCase()}`)?.tokens as Token[] | undefined) ?? [];
