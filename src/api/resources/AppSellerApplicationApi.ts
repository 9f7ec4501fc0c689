import type { PatchAppSellerApplicationRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import type { CreateAppSellerApplicationRequestV3 } from '@/api/models/users';
import { body, del, patch, post, put, required, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class AppSellerApplicationApi extends resource({
  appSellerApplicationApiControllerApproveAppSellerApplication: put(
    '/v1/app-seller-applications/{applicationId}:approve',
    { updateAppSellerApplicationStatusBody: body() },
  ),
  appSellerApplicationApiControllerCreate: post('/v1/app-seller-applications', {
    createAppSellerApplicationRequest: body(),
  }),
  appSellerApplicationApiControllerCreateV2: post('/v2/app-seller-applications', {
    createAppSellerApplicationRequestV2: body(),
  }),
  appSellerApplicationApiControllerCreateV3: post('/v3/app-seller-applications', {
    createAppSellerApplicationRequestV3: body<CreateAppSellerApplicationRequestV3>(),
  }),
  appSellerApplicationApiControllerDeleteSubmittedApplication: del(
    '/v1/app-seller-applications/{applicationId}',
  ),
  appSellerApplicationApiControllerEditAppSellerApplication: put(
    '/v1/app-seller-applications/{applicationId}',
    { editAppSellerApplicationRequest: body() },
  ),
  appSellerApplicationApiControllerPatchAppSellerApplication: patch(
    '/v1/app-seller-applications/{applicationId}',
    { patchAppSellerApplicationRequest: body<Patch<PatchAppSellerApplicationRequestUpdateMaskEnum>>() },
  ),
  appSellerApplicationApiControllerRejectAppSellerApplication: put(
    '/v1/app-seller-applications/{applicationId}:reject',
    { updateAppSellerApplicationStatusBody: body() },
  ),
  appSellerApplicationApiControllerValidateSellerCode: post(
    '/v1/app-seller-applications:validateSellerCode',
    { sellerCode: required(text) },
  ).json<{ unique: boolean }>(),
}) {}
