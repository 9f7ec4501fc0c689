import type { PatchLinkRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { CreatedLink, CreateLinkRequest, Link } from '@/api/models/links';
import type { Patch } from '@/api/models/records';
import { body, get, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class LinksApi extends resource({
  linksApiControllerCreateLink: post('/v1/links', {
    createLinkRequest: body<CreateLinkRequest>(),
  }).json<CreatedLink>(),
  linksApiControllerEditLink: put('/v1/links/{linkId}', { editLinkRequest: body() }),
  linksApiControllerExecuteAction: put('/v1/links/{linkId}:execute-action', {
    executeActionRequest: body<{ userAgent: string }>(),
  }),
  linksApiControllerExecuteCampaignAction: put('/v1/campaigns/{campaignId}:execute-action', {
    executeActionRequest: body<{ userAgent: string }>(),
  }),
  linksApiControllerGetLink: get('/v1/links/{linkId}').json<Link>(),
  linksApiControllerPatchLink: patch('/v1/links/{linkId}', {
    patchLinkRequest: body<Patch<PatchLinkRequestUpdateMaskEnum>>(),
  }),
}) {}
