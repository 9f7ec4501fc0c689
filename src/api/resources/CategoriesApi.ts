import type { PatchCategoryDiscoveryRowRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import { body, del, file, get, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class CategoriesApi extends resource({
  categoriesApiControllerAddUserInterest: put('/v1/categories/{categoryId}:like'),
  categoriesApiControllerBatchImportStores: post('/v1/categories/{categoryId}/stores:batch-import', {
    file: file,
  }).json(),
  categoriesApiControllerBatchSaveBlockedSellers: post(
    '/v1/category-discovery-rows/{categoryDiscoveryRowId}/blocked-sellers:batchSave',
    { batchSaveBlockedSellersRequest: body() },
  ),
  categoriesApiControllerBatchSortCategorizedResource: post('/v1/categorized-resources:batchSort', {
    batchSortCategorizedResourceRequest: body(),
  }),
  categoriesApiControllerBatchSortCategoryDiscoveryRows: post('/v1/category-discovery-rows:batchSort', {
    batchSortCategoryDiscoveryRowsRequest: body(),
  }),
  categoriesApiControllerCreateCategorizeDiscoveryRow: post('/v1/category-discovery-rows', {
    createCategoryDiscoveryRowRequest: body(),
  }).json(),
  categoriesApiControllerCreateCategory: post('/v1/categories', { createCategoryRequest: body() }).json(),
  categoriesApiControllerCreateLiveStreamCategorizedResource: post(
    '/v1/categories/{categoryId}/liveStreams',
    { createCategorizedResourceRequest: body() },
  ),
  categoriesApiControllerCreateStoreCategorizedResource: post('/v1/categories/{categoryId}/stores', {
    createCategorizedResourceRequest: body(),
  }),
  categoriesApiControllerCreateUpcomingShowCategorizedResource: post(
    '/v1/categories/{categoryId}/upcomingShows',
    { createCategorizedResourceRequest: body() },
  ),
  categoriesApiControllerCreateUserCategorizedResource: post('/v1/categories/{categoryId}/users', {
    createCategorizedResourceRequest: body(),
  }),
  categoriesApiControllerEditCategory: put('/v1/categories/{categoryId}', { editCategoryRequest: body() }),
  categoriesApiControllerEligibleCategoryDiscoveryRowSellerIds: get(
    '/v1/category-discovery-rows/{categoryDiscoveryRowId}:sellerIds',
  ).json(),
  categoriesApiControllerPatchCategorizeDiscoveryRow: patch(
    '/v1/category-discovery-rows/{categoryDiscoveryRowId}',
    { patchCategoryDiscoveryRowRequest: body<Patch<PatchCategoryDiscoveryRowRequestUpdateMaskEnum>>() },
  ),
  categoriesApiControllerRemoveCategorizeDiscoveryRow: del(
    '/v1/category-discovery-rows/{categoryDiscoveryRowId}',
  ),
  categoriesApiControllerRemoveLiveStreamsCategorizedResource: del(
    '/v1/categories/{categoryId}/liveStreams/{resourceId}',
  ),
  categoriesApiControllerRemoveStoreCategorizedResource: del(
    '/v1/categories/{categoryId}/stores/{resourceId}',
  ),
  categoriesApiControllerRemoveUpcomingShowCategorizedResource: del(
    '/v1/categories/{categoryId}/upcomingShows/{resourceId}',
  ),
  categoriesApiControllerRemoveUserCategorizedResource: del('/v1/categories/{categoryId}/users/{resourceId}'),
  categoriesApiControllerRemoveUserInterest: del('/v1/categories/{categoryId}:like'),
}) {}
