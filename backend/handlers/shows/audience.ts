import type { Documents } from '@backend/market';
import { readField } from '@/wire/documents';

interface Audience {
  activeViewer?: number;
  uniqViewer?: number;
}

/** Adds `came` to the public numbers of a show's audience. */
const countAudience = (documents: Documents, liveStreamId: string, came: Required<Audience>) => {
  const state = `publicLiveStreamStates/${liveStreamId}`;
  const { activeViewer = 0, uniqViewer = 0 }: Audience = documents.get(state) ?? {};
  documents.set(state, {
    isLive: readField(documents.get(`liveStreams/${liveStreamId}`), 'primary.status.finished') !== true,
    activeViewer: Math.max(0, activeViewer + came.activeViewer),
    uniqViewer: uniqViewer + came.uniqViewer,
  });
};

/** Marks a user as watching a live show, or as gone. The first time, it adds them to the show's viewers. */
export const setWatching = (documents: Documents, liveStreamId: string, uid: string, isWatching: boolean) => {
  const path = `liveStreams/${liveStreamId}/viewers/${uid}`;
  const viewer = documents.get(path);
  if (!viewer && !isWatching) return;
  documents.set(path, { ...(isWatching ? documents.get(`profiles/${uid}`) : viewer), isWatching });
  countAudience(documents, liveStreamId, {
    activeViewer: Number(isWatching) - Number(viewer?.isWatching === true),
    uniqViewer: viewer ? 0 : 1,
  });
};

export const closeAudience = (documents: Documents, liveStreamId: string) =>
  countAudience(documents, liveStreamId, { activeViewer: 0, uniqViewer: 0 });
