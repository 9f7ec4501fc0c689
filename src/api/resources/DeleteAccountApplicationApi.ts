import { del, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class DeleteAccountApplicationApi extends resource({
  deleteAccountApplicationApiControllerApproveDeleteApplication: post(
    '/v1/delete-account-applications/{applicationId}:approve',
  ),
  deleteAccountApplicationApiControllerCleanTestAccount: del('/v1/test-accounts/{userId}'),
  deleteAccountApplicationApiControllerCreateDeleteApplication: post('/v1/delete-account-applications'),
  deleteAccountApplicationApiControllerCreateDeleteApplicationV2: post(
    '/v2/users/{userId}/delete-account-applications',
  ).json(),
  deleteAccountApplicationApiControllerRejectDeleteApplication: post(
    '/v1/delete-account-applications/{applicationId}:reject',
  ),
}) {}
