import type { OrderReason } from '@/api/enums/moderation';
import type { StoredAddress } from '@/api/models/records';
import type { PatchPrivateProfileDto } from '@/api/models/users';
import { body, del, get, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class PrivateProfileApi extends resource({
  privateProfileApiControllerAddUserToOrderDenylist: post('/v1/order-denylist', {
    addUserToOrderDenylistRequest: body(),
  }),
  privateProfileApiControllerGetBillingAddresses: get(
    '/v1/private-profiles/{profileId}/billing-addresses',
  ).json<StoredAddress[]>(),
  privateProfileApiControllerPatchPrivateProfile: patch('/v1/private-profiles/{profileId}', {
    patchPrivateProfileDto: body<PatchPrivateProfileDto>(),
  }),
  privateProfileApiControllerRemoveUserFromOrderDenylist: del('/v1/order-denylist/{userId}'),
  privateProfileApiControllerResetNewOrderMessages: post(
    '/v1/private-profiles/{userId}:clearNewOrderMessages',
  ),
  privateProfileApiControllerUpdateOrderDeny: put('/v1/order-denylist/{userId}:updateOrderDeny', {
    updateOrderDenyRequest: body<{ reason: OrderReason }>(),
  }),
}) {}
