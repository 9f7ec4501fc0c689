import type { PatchBadgeRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import type { AssignBadgeRequest } from '@/api/models/stores';
import { body, del, patch, path, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class StoreBadgeApi extends resource({
  storeBadgeApiControllerAssignBadge: post('/v1/users/{userId}/badges/{badgeId}', {
    badgeId: path,
    userId: path,
    assignBadgeRequest: body<AssignBadgeRequest>(),
  }),
  storeBadgeApiControllerAuditBadge: post('/v1/stores/{storeId}/badges/{badgeId}:audit', {
    auditBadgeRequest: body(),
  }),
  storeBadgeApiControllerBatchAssignBadge: post('/v1/badges:batchAssign', {
    batchAssignBadgeRequest: body(),
  }).json(),
  storeBadgeApiControllerCreateBadge: post('/v1/stores/{storeId}/badges', {
    createBadgeRequest: body(),
  }).json(),
  storeBadgeApiControllerDeleteStoreBadge: del('/v1/stores/{storeId}/badges/{badgeId}'),
  storeBadgeApiControllerPatchBadge: patch('/v1/stores/{storeId}/badges/{badgeId}', {
    patchBadgeRequest: body<Patch<PatchBadgeRequestUpdateMaskEnum>>(),
  }),
  storeBadgeApiControllerRevokeBadge: del('/v1/users/{userId}/badges/{badgeId}', {
    badgeId: path,
    userId: path,
  }),
  storeBadgeApiControllerSubmitBadge: post('/v1/stores/{storeId}/badges/{badgeId}:submit'),
}) {}
