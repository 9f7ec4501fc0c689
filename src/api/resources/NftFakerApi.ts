import { body, del, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class NftFakerApi extends resource({
  nftFakerApiControllerCreateNtfFaker: post('/v1/nft-fakers', { createNftFakerRequest: body() }),
  nftFakerApiControllerDeleteNftFaker: del('/v1/nft-fakers/{address}'),
  nftFakerApiControllerUpdateNtfFaker: put('/v1/nft-fakers/{walletAddress}', {
    updateNftFakerRequest: body(),
  }),
}) {}
