import { body, del, get, patch, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class GlobalPackageTemplateApi extends resource({
  globalPackageTemplateApiControllerBatchDelete: del('/v1/global-package-templates:batchDelete', {
    batchDeletePackageTemplateRequest: body(),
  }).json(),
  globalPackageTemplateApiControllerCreate: post('/v1/global-package-templates', {
    createPackageTemplateRequest: body(),
  }).json(),
  globalPackageTemplateApiControllerDelete: del('/v1/global-package-templates/{packageTemplateId}'),
  globalPackageTemplateApiControllerGet: get('/v1/global-package-templates').json(),
  globalPackageTemplateApiControllerGetPackageTemplateUnit: get('/v1/global-package-template-unit').json(),
  globalPackageTemplateApiControllerPatch: patch('/v1/global-package-templates/{packageTemplateId}', {
    patchPackageTemplateRequest: body(),
  }),
  globalPackageTemplateApiControllerPatchPackageTemplateUnit: patch('/v1/global-package-template-unit', {
    patchPackageTemplateUnitRequest: body(),
  }),
}) {}
