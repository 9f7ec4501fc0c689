/*
 * Serves the home feed in pages and records which feeds were seen. The first request of a session
 * stores the order of its feed ids, and later pages are cut from that stored order, so they don't
 * shift when new feeds appear or others are seen. Visits are stored separately and affect only the
 * next order that is made.
 */
import { randomUUID } from 'node:crypto';
import type { Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import { isDocumentPath } from '@/wire/paths';
import { homeFeedItems } from './homeFeedItems';

const PAGE = 10;
const LARGEST_PAGE = 50;

/** Reads a list of feed ids: those of a session, in the order in which it shows them, or those that a user has seen. */
const read = (documents: Documents, path: string) =>
  ((isDocumentPath(path) && documents.get(path)?.feedIds) || []) as string[];

/**
 * A signed-in user's visits carry over between sessions; without a user they belong to the
 * session.
 */
const visitsOf = (uid: string | undefined, sessionId: string | null | undefined) =>
  `homeFeedVisits/${uid ?? sessionId}`;

export const homeFeedHandlers: Handlers = {
  homeFeedApiControllerGetHomeFeeds: ({ params, me, market: { documents } }) => {
    const { sessionId: sentSessionId, pageSize, cursor, type } = params;
    const isKnown = read(documents, `homeFeedSessions/${sentSessionId}`).length > 0;
    // A session id counts only if a list of feeds is stored for it. Otherwise the answer has a new
    // id, which the app must send with its next cursor.
    const sessionId = sentSessionId && isKnown ? sentSessionId : randomUUID();
    const items = homeFeedItems({ documents, me }).filter(({ feedType }) => !type || feedType === type);
    if (!cursor || !isKnown) {
      // Feeds that the user has already seen come last.
      const seen = new Set(read(documents, visitsOf(me?.uid, sentSessionId)));
      const feedIds = items.map(({ feedId }) => feedId);
      documents.set(`homeFeedSessions/${sessionId}`, {
        feedIds: [...feedIds.filter((id) => !seen.has(id)), ...feedIds.filter((id) => seen.has(id))],
      });
    }
    const order = read(documents, `homeFeedSessions/${sessionId}`);
    const from = Math.max(0, Number(cursor) || 0);
    // The page size is kept between 1 and 50, and is 10 if none is sent. With 25 feeds and the
    // cursor "10", the page covers positions 10 to 19 and the next cursor is "20"; the page after
    // that would end at 30, so its cursor is empty.
    const to = from + Math.min(Math.max(1, pageSize ?? PAGE), LARGEST_PAGE);
    return {
      sessionId,
      nextCursor: to < order.length ? String(to) : '',
      feeds: order.slice(from, to).flatMap((id) => items.find(({ feedId }) => feedId === id) ?? []),
    };
  },
  homeFeedApiControllerAddVisitedFeed: ({ params: { addVisitedFeedRequest }, me, market: { documents } }) => {
    const { feedId, sessionId } = addVisitedFeedRequest;
    const path = visitsOf(me?.uid, sessionId);
    const seen = read(documents, path);
    // Each feed is stored once, however often it is visited.
    if (isDocumentPath(path) && !seen.includes(feedId)) documents.set(path, { feedIds: [...seen, feedId] });
  },
};
