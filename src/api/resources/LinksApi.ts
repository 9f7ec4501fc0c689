import { body, get, patch, post, put } from '@/api/operation';

import { resource } from '@/api/runtime';

export class LinksApi extends resource({
  linksApiControllerCreateLink: post('/v1/links', { createLinkRequest: body() }).json(),
  linksApiControllerEditLink: put('/v1/links/{linkId}', { editLinkRequest: body() }),
  linksApiControllerExecuteAction: put('/v1/links/{linkId}:execute-action', { executeActionRequest: body() }),
  linksApiControllerExecuteCampaignAction: put('/v1/campaigns/{campaignId}:execute-action', {
    executeActionRequest: body(),
  }),
  linksApiControllerGetLink: get('/v1/links/{linkId}').json(),
  linksApiControllerPatchLink: patch('/v1/links/{linkId}', { patchLinkRequest: body() }),
}) {}
