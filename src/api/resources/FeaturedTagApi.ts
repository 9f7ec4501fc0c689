import { body, del, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class FeaturedTagApi extends resource({
  featuredTagsApiControllerAddFeaturedTag: post('/v1/featured-tags', {
    addFeaturedTagRequest: body(),
  }).json(),
  featuredTagsApiControllerDeleteFeaturedTag: del('/v1/featured-tags/{id}'),
  featuredTagsApiControllerEdit: put('/v1/featured-tags/{id}', { editFeaturedTagRequest: body() }).json(),
  featuredTagsApiControllerReorderFeaturedTag: post('/v1/featured-tags:reorder', {
    reorderFeaturedTagsRequest: body(),
  }),
}) {}
