import type { Market } from '@backend/market';
import { readField } from '@/wire/documents';
import { addShowComment } from './addShowComment';

/** Posts a comment when a viewer enters a live show: only the first time, and not for its host. */
export const announceEntry = (market: Market, liveStreamId: string, uid: string) => {
  const { documents } = market;
  const isViewer = (id: string) => documents.has(`liveStreams/${id}/viewers/${uid}`);
  const host = readField(documents.get(`liveStreams/${liveStreamId}`), 'primary.userId');
  if (uid === host || isViewer(liveStreamId)) return;
  const hostsShows = documents.list('liveStreams', { where: [['primary.userId', '==', host]] });
  const content = hostsShows.some(({ id }) => isViewer(id)) ? 'joined' : 'joined for the first time';
  addShowComment(market, `liveStreams/${liveStreamId}`, { type: 'userEnter', userId: uid, content });
};
