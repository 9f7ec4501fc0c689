import type { Documents } from '@backend/market';

export interface Token {
  contract: string;
  tokenId: string;
  imageUri: string;
}

/** Returns the tokens of a wallet. The documents stand in for the public blockchain. */
export const tokensOf = (documents: Documents, address: string): Token[] =>
  (documents.get(`nftFakers/${address.toLowerCase()}`)?.tokens as Token[] | undefined) ?? [];
