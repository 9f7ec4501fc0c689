import { body, del, get, patch, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class StorePackageTemplateApi extends resource({
  storePackageTemplateApiControllerBatchDelete: del('/v1/stores/{storeId}/package-templates:batchDelete', {
    batchDeletePackageTemplateRequest: body(),
  }).json(),
  storePackageTemplateApiControllerCreate: post('/v1/stores/{storeId}/package-templates', {
    createPackageTemplateRequest: body(),
  }).json(),
  storePackageTemplateApiControllerDelete: del('/v1/stores/{storeId}/package-templates/{packageTemplateId}'),
  storePackageTemplateApiControllerGet: get('/v1/stores/{storeId}/package-templates').json(),
  storePackageTemplateApiControllerGetPackageTemplateUnit: get(
    '/v1/stores/{storeId}/package-template-unit',
  ).json(),
  storePackageTemplateApiControllerPatch: patch(
    '/v1/stores/{storeId}/package-templates/{packageTemplateId}',
    { patchPackageTemplateRequest: body() },
  ),
  storePackageTemplateApiControllerPatchPackageTemplateUnit: patch(
    '/v1/stores/{storeId}/package-template-unit',
    { patchPackageTemplateUnitRequest: body() },
  ),
}) {}
