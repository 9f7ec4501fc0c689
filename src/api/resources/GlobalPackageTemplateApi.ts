import type { PatchPackageTemplateRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import type { PackageTemplate, PackageTemplateUnit } from '@/api/models/shipping';
import { body, del, get, patch, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class GlobalPackageTemplateApi extends resource({
  globalPackageTemplateApiControllerBatchDelete: del('/v1/global-package-templates:batchDelete', {
    batchDeletePackageTemplateRequest: body(),
  }).json(),
  globalPackageTemplateApiControllerCreate: post('/v1/global-package-templates', {
    createPackageTemplateRequest: body<PackageTemplate>(),
  }).json(),
  globalPackageTemplateApiControllerDelete: del('/v1/global-package-templates/{packageTemplateId}'),
  globalPackageTemplateApiControllerGet: get('/v1/global-package-templates').json(),
  globalPackageTemplateApiControllerGetPackageTemplateUnit: get(
    '/v1/global-package-template-unit',
  ).json<PackageTemplateUnit>(),
  globalPackageTemplateApiControllerPatch: patch('/v1/global-package-templates/{packageTemplateId}', {
    patchPackageTemplateRequest: body<Patch<PatchPackageTemplateRequestUpdateMaskEnum>>(),
  }),
  globalPackageTemplateApiControllerPatchPackageTemplateUnit: patch('/v1/global-package-template-unit', {
    patchPackageTemplateUnitRequest: body<Partial<PackageTemplateUnit>>(),
  }),
}) {}
