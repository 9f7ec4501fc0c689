import type { Documents } from '@backend/market';
import { readField } from '@/wire/documents';
import { Timestamp } from '@/wire/values';

/** A show's history keeps each viewer's latest call. */
export const callRecordOf = (liveStreamId: string, uid: unknown) =>
  `liveStreams/${liveStreamId}/twoWayStreamRecords/${uid}`;

/** Notes in the history that the show's call or invitation, if it has one, is over. */
export const noteCallEnded = (documents: Documents, liveStreamId: string) => {
  const guest = readField(documents.get(`liveStreams/${liveStreamId}`), 'secondary.userId');
  const record = callRecordOf(liveStreamId, guest);
  if (guest && documents.has(record)) documents.update(record, { endedAt: Timestamp.now() });
};

export const closeCall = (documents: Documents, liveStreamId: string) => {
  noteCallEnded(documents, liveStreamId);
  documents.update(`liveStreams/${liveStreamId}`, { secondary: null });
};
