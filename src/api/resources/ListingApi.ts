import { get, header, path, required } from '@/api/operation';
import { resource } from '@/api/resource';

export class ListingApi extends resource({
  listingApiControllerGetListingDetail: get('/v1/listings/{listingId}', {
    xApiKey: required(header('x-api-key')),
    listingId: path,
  }).json(),
}) {}
