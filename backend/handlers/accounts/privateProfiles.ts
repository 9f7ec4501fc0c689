import { maskedFields } from '@backend/rest/maskedFields';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';

export const privateProfileHandlers: Handlers = {
  privateProfileApiControllerPatchPrivateProfile: ({ params, me, market: { documents } }) => {
    const path = `privateProfiles/${requireUser(me, params.profileId).uid}`;
    if (!documents.has(path)) refuse('NOT_FOUND', 'This user has no profile yet.');
    documents.update(path, maskedFields(params.patchPrivateProfileDto));
  },
};
