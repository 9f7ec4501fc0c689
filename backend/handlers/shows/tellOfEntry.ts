import type { Market } from '@backend/market';
import { readField } from '@/wire/documents';
import { tellShow } from './tellShow';

/** Tells a live show who has come: once, and not of its own host. */
export const tellOfEntry = (market: Market, liveStreamId: string, uid: string) => {
  const { documents } = market;
  const isViewer = (id: string) => documents.has(`liveStreams/${id}/viewers/${uid}`);
  const host = readField(documents.get(`liveStreams/${liveStreamId}`), 'primary.userId');
  if (uid === host || isViewer(liveStreamId)) return;
  const hostsShows = documents.list('liveStreams', { where: [['primary.userId', '==', host]] });
  const content = hostsShows.some(({ id }) => isViewer(id)) ? 'joined' : 'joined for the first time';
  tellShow(market, `liveStreams/${liveStreamId}`, { type: 'userEnter', userId: uid, content });
};
