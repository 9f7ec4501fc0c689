import { body, del, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class FeaturedListingApi extends resource({
  featuredListingApiControllerAddFeaturedListing: post('/v1/featured-listings', {
    addFeaturedListingRequest: body(),
  }).json(),
  featuredListingApiControllerRemoveFeaturedListing: del('/v1/featured-listings/{id}'),
}) {}
