import { requireHost } from '@backend/handlers/shows/hosting';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

export const helpRequestHandlers: Handlers = {
  /** Kept for the staff: no access rule lets an app read it. */
  storeApiControllerSendFeedback: ({
    params: { sellerId, sendAdminFeedbackRequest },
    me,
    market: { documents },
  }) => {
    const { liveStreamId, message } = sendAdminFeedbackRequest;
    if (requireHost(documents, liveStreamId, me) !== sellerId)
      refuse('PERMISSION_DENIED', 'Only its seller can ask for help for a store.');
    return {
      id: documents.add('helpRequests', { sellerId, liveStreamId, message, createdAt: Timestamp.now() }),
    };
  },
};
