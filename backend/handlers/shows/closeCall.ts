import type { Documents } from '@backend/market';
import { readField } from '@/wire/documents';
import { Timestamp } from '@/wire/values';

/** Path of the record of a viewer's latest video call in this show. */
export const callRecordOf = (liveStreamId: string, uid: unknown) =>
  `liveStreams/${liveStreamId}/twoWayStreamRecords/${uid}`;

/** Records the end of the show's current call or invitation, if there is one. */
export const noteCallEnded = (documents: Documents, liveStreamId: string) => {
  const guest = readField(documents.get(`liveStreams/${liveStreamId}`), 'secondary.userId');
  const record = callRecordOf(liveStreamId, guest);
  if (guest && documents.has(record)) documents.update(record, { endedAt: Timestamp.now() });
};

export const closeCall = (documents: Documents, liveStreamId: string) => {
  noteCallEnded(documents, liveStreamId);
  documents.update(`liveStreams/${liveStreamId}`, { secondary: null });
};
