import { createHash, randomUUID } from 'node:crypto';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';

/** The id is enough to sign in as the user, so only its digest is stored. */
const placeOf = (feedbackId: string) =>
  `feedbackLinks/${createHash('sha256').update(feedbackId).digest('hex')}`;

/** Returns an app path that signs this user in. */
export const createFeedbackLink = (documents: Documents, uid: string) => {
  const feedbackId = randomUUID();
  documents.set(placeOf(feedbackId), { uid });
  return `/slacklogin?uuid=${feedbackId}`;
};

export const feedbackLinkHandlers: Handlers = {
  storeApiControllerValidateFeedbackID: ({ params, market: { documents, accounts } }) => {
    const uid = String(documents.get(placeOf(params.validateFeedbackIDRequest.feedbackId))?.uid ?? '');
    if (!accounts.get(uid)) refuse('NOT_FOUND', 'This link is not known.');
    return { customToken: accounts.customToken(uid) };
  },
};
