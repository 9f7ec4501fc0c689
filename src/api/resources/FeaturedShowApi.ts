import { body, del, patch, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class FeaturedShowApi extends resource({
  featuredShowApiControllerBatchSortFeaturedShow: post('/v1/featured-shows:batch-sort', {
    batchSortFeaturedShows: body(),
  }),
  featuredShowApiControllerDeleteFeaturedShow: del('/v1/featured-shows/{featuredShowId}'),
  featuredShowApiControllerPatchFeaturedShow: patch('/v1/featured-shows/{featuredShowId}', {
    patchFeaturedShowRequest: body(),
  }),
  featuredShowApiControllerRemoveAutoFeaturedProperty: post(
    '/v1/featured-shows/{featuredShowId}:removeAutoFeatured',
  ),
}) {}
