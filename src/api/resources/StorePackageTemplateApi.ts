import type { PatchPackageTemplateRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import type { PackageTemplate, PackageTemplateUnit } from '@/api/models/shipping';
import { body, del, get, patch, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class StorePackageTemplateApi extends resource({
  storePackageTemplateApiControllerBatchDelete: del('/v1/stores/{storeId}/package-templates:batchDelete', {
    batchDeletePackageTemplateRequest: body(),
  }).json(),
  storePackageTemplateApiControllerCreate: post('/v1/stores/{storeId}/package-templates', {
    createPackageTemplateRequest: body<PackageTemplate>(),
  }).json(),
  storePackageTemplateApiControllerDelete: del('/v1/stores/{storeId}/package-templates/{packageTemplateId}'),
  storePackageTemplateApiControllerGet: get('/v1/stores/{storeId}/package-templates').json(),
  storePackageTemplateApiControllerGetPackageTemplateUnit: get(
    '/v1/stores/{storeId}/package-template-unit',
  ).json<PackageTemplateUnit>(),
  storePackageTemplateApiControllerPatch: patch(
    '/v1/stores/{storeId}/package-templates/{packageTemplateId}',
    { patchPackageTemplateRequest: body<Patch<PatchPackageTemplateRequestUpdateMaskEnum>>() },
  ),
  storePackageTemplateApiControllerPatchPackageTemplateUnit: patch(
    '/v1/stores/{storeId}/package-template-unit',
    { patchPackageTemplateUnitRequest: body<Partial<PackageTemplateUnit>>() },
  ),
}) {}
