import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { readField } from '@/wire/documents';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { callRecordOf, closeCall, noteCallEnded } from './closeCall';
import { isStreamer } from './hosting';
import { findShow, requireHost, requireUnfinished } from './liveStreams';
import { requireDevice } from './showTokens';

export const twoWayStreamHandlers: Handlers = {
  liveStreamApiControllerCreateTwoWayStream: ({ params, me, market: { documents } }) => {
    const { liveStreamId, createTwoWayStreamRequest } = params;
    const show = findShow(documents, liveStreamId);
    requireHost(show, me, 'Only the host can call a viewer.');
    requireUnfinished(show);
    const userId = String(createTwoWayStreamRequest.secondaryUserId);
    if (userId === me?.uid) refuse('INVALID_ARGUMENT', 'You can not call yourself.');
    if (!isId(userId) || !documents.has(`profiles/${userId}`))
      refuse('NOT_FOUND', 'This user does not exist.');
    const profile = profileCopy(documents, userId);

    // Replace the previous guest in a single update: the app would take a show without a guest for a declined call.
    noteCallEnded(documents, liveStreamId);
    documents.update(`liveStreams/${liveStreamId}`, { secondary: { userId, profile, device: null } });
    documents.set(callRecordOf(liveStreamId, userId), {
      viewerId: userId,
      viewer: profile,
      createdAt: Timestamp.now(),
    });
  },

  liveStreamApiControllerConnectTwoWayStream: ({ params, me, market: { documents } }) => {
    const { liveStreamId, connectTwoWayStreamRequest } = params;
    const { device } = connectTwoWayStreamRequest;
    const { uid } = requireUser(me);
    const show = findShow(documents, liveStreamId);
    requireDevice(device);
    if (readField(show, 'secondary.userId') !== uid) refuse('PERMISSION_DENIED', 'Nobody is calling you.');
    if (readField(show, 'secondary.device')) refuse('FAILED_PRECONDITION', 'This call is answered already.');
    documents.update(`liveStreams/${liveStreamId}`, {
      'secondary.device': device,
      'secondary.status': { initialized: true, available: true },
    });
    documents.set(callRecordOf(liveStreamId, uid), { connectedAt: Timestamp.now() }, { merge: true });
  },

  liveStreamApiControllerEndTwoWayStream: ({ params: { liveStreamId }, me, market: { documents } }) => {
    requireUser(me);
    if (!isStreamer(findShow(documents, liveStreamId), me))
      refuse('PERMISSION_DENIED', 'Only the two streamers can end their call.');
    closeCall(documents, liveStreamId);
  },
};
