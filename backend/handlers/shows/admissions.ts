import type { Account, Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { ErrorReasons } from '@/api/errors';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Fields } from '@/wire/values';
import { isStreamer } from './hosting';

/** Path of the document that lets a user into a gated show. It also holds the image of the NFT. */
export const admissionOf = (liveStreamId: string, { uid }: Account) =>
  `liveStreams/${liveStreamId}/admissions/${uid}`;

/** Refuses users who haven't passed the gate of a gated show. */
export const checkGates = (documents: Documents, liveStreamId: string, show: Fields, me: Account | null) => {
  if (me && documents.has(admissionOf(liveStreamId, me))) return;
  const { NFT_PERMISSION_DENIED, PATREON_PERMISSION_DENIED } = ErrorReasons;
  if (show.isNftGated)
    refuse('PERMISSION_DENIED', 'This show asks for an NFT.', errorInfo(NFT_PERMISSION_DENIED));
  if (show.isPatreonGated)
    refuse('PERMISSION_DENIED', 'This show is for members.', errorInfo(PATREON_PERMISSION_DENIED));
};

/** Refuses to let users take part in a gated show before they have passed its gate, unless they stream it. */
export const requireAdmission = (documents: Documents, liveStreamId: string, me: Account | null) => {
  const show = documents.get(`liveStreams/${liveStreamId}`);
  if (show && !isStreamer(show, me)) checkGates(documents, liveStreamId, show, me);
};

export const isGated = (liveStream: object) => {
  const { isNftGated, isPatreonGated }: Partial<LiveStream> = liveStream;
  return Boolean(isNftGated || isPatreonGated);
};

/**
 * Whether the user may enter the show. A gated show is open only to its streamers and to users who have passed its
 * gate.
 */
export const mayEnter = (documents: Documents, liveStreamId: string, me: Account | null) => {
  const show = documents.get(`liveStreams/${liveStreamId}`) ?? {};
  return (
    !isGated(show) || isStreamer(show, me) || (me !== null && documents.has(admissionOf(liveStreamId, me)))
  );
};
