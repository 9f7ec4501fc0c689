import type { Account, Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { tokensOf } from '@backend/wallets/chain';
import { signerOf } from '@backend/wallets/personalMessage';
import { ErrorReasons } from '@/api/errors';
import {
  OWNERSHIP_PROOF_LIFETIME,
  type OwnershipProof,
  ownershipMessage,
} from '@/domain/show/ownershipMessage';
import { type Fields, readField } from '@/wire/documents';
import { admissionOf, checkGates } from './admissions';
import { findShow } from './liveStreams';

/** In ms. The clocks of users' devices may be a little wrong. */
const CLOCK_TOLERANCE = 5 * 60_000;

const hostProfileOf = (documents: Documents, show: Fields) =>
  documents.get(`readonlyProfiles/${readField(show, 'primary.userId')}`) ?? {};

const requireOwnership = (me: Account | null, proof: OwnershipProof) => {
  const remaining = Date.parse(proof.expiredAt) - Date.now();
  if (!(remaining > 0 && remaining <= OWNERSHIP_PROOF_LIFETIME + CLOCK_TOLERANCE))
    refuse('PERMISSION_DENIED', 'Your signature has expired. Please connect your wallet again.');
  const signer = signerOf(ownershipMessage(requireUser(me).uid, proof), proof.signature);
  if (signer !== proof.address.toLowerCase())
    refuse('PERMISSION_DENIED', 'This wallet has not signed for you. Please connect it again.');
};

/** The tokens of a wallet that open a show: those of the host's own contracts. */
const eligibleTokens = (documents: Documents, show: Fields, address: string) => {
  const { nftContracts } = hostProfileOf(documents, show);
  const contracts = Array.isArray(nftContracts) ? nftContracts : [];
  return tokensOf(documents, address).filter(({ contract }) => contracts.includes(contract));
};

export const showGateHandlers: Handlers = {
  liveStreamApiControllerGetNfts: ({ params, me, market: { documents } }) => {
    const show = findShow(documents, params.liveStreamId);
    requireOwnership(me, params);
    const tokens = eligibleTokens(documents, show, params.address);
    return { nfts: tokens.map(({ tokenId, imageUri }) => ({ tokenId, detail: { imageUri } })) };
  },

  liveStreamApiControllerJoin: ({ params, me, market: { documents, accounts } }) => {
    const { liveStreamId, joinRequest } = params;
    const viewer = requireUser(me);
    const show = findShow(documents, liveStreamId);
    const admit = (admission: Fields) => documents.set(admissionOf(liveStreamId, viewer), admission);

    if (show.isNftGated) {
      if (!joinRequest || !('nft' in joinRequest)) return checkGates(documents, liveStreamId, show, me);
      const { nft } = joinRequest;
      requireOwnership(me, nft);
      const token =
        eligibleTokens(documents, show, nft.address).find(({ tokenId }) => tokenId === nft.tokenId) ??
        refuse('PERMISSION_DENIED', 'This token does not open the show.');
      admit({ nftImageUri: token.imageUri });
    }
    if (show.isPatreonGated) {
      if (!joinRequest || !('patreon' in joinRequest)) return checkGates(documents, liveStreamId, show, me);
      const { oauthCode, redirectUri } = joinRequest.patreon;
      const patron =
        accounts.findPatron(oauthCode, redirectUri) ??
        refuse('PERMISSION_DENIED', 'This sign-in is not valid any more. Please try again.');
      const { patreonIdentifier } = hostProfileOf(documents, show);
      if (!documents.has(`patrons/${patreonIdentifier}-${patron}`))
        refuse(
          'PERMISSION_DENIED',
          'This show is for members.',
          errorInfo(
            ErrorReasons.PATREON_SUBSCRIBER_NOT_EXIST,
            patreonIdentifier ? { patreonIdentifier: String(patreonIdentifier) } : {},
          ),
        );
      admit({});
    }
  },

  liveStreamApiControllerGetNftAvatar: ({ params: { liveStreamId }, me, market: { documents } }) => {
    const admission = me && documents.get(admissionOf(liveStreamId, me));
    return { nftImageUri: admission?.nftImageUri as string | undefined };
  },

  liveStreamApiControllerDisconnectWallet: ({ params: { liveStreamId }, me, market: { documents } }) =>
    documents.delete(admissionOf(liveStreamId, requireUser(me))),
};
