/** Proves that a wallet belongs to a user. It expires. */
export interface OwnershipProof {
  address: string;
  signature: string;
  /** In UTC, with milliseconds. */
  expiredAt: string;
}

/** For how long a proof holds from the moment of signing. */
export const OWNERSHIP_PROOF_LIFETIME = 30 * 60_000;

/**
 * The text that the wallet's owner signs. The backend builds the same text to check the signature, so not even a space
 * may differ.
 */
export const ownershipMessage = (userId: string, { address, expiredAt }: Omit<OwnershipProof, 'signature'>) =>
  [
    'This information is only used to verify ',
    ' if the ZEZOZOREDAZ user ',
    ` ${userId} `,
    ' is the owner of address ',
    ` ${address}. `,
    ' This message is valid before  ',
    expiredAt,
  ].join('\n');
