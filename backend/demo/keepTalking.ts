import { mentionsIn, withProfile } from '@backend/handlers/comments/mentions';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import type { Market } from '@backend/market';
import { readField } from '@/wire/documents';
import { createCounterbidder } from './createCounterbidder';
import { type Line, smallTalk, welcomes } from './smallTalk';

/** Pause between two comments, in ms. */
const SHORTEST_PAUSE = 5000;
const LONGEST_PAUSE = 13_000;
const OWN_IDS = 'small-talk-';

/**
 * Returns a function that posts a seeded show's next comment. When nobody is watching any more, it deletes its comments
 * and starts over.
 */
const openTable = (market: Market, id: string, lines: Line[]) => {
  const { documents, channels } = market;
  const show = `liveStreams/${id}`;
  const welcomed = new Set<unknown>();
  let nextLine = 0;

  const say = (userId: string, content: string, mentions = mentionsIn(documents, content)) =>
    addShowComment(market, show, { type: 'comment', userId, content, mentions }, `${OWN_IDS}${Date.now()}`);
  const beginAnew = () => {
    nextLine = 0;
    for (const comment of documents.list(`${show}/comments`))
      if (comment.id.startsWith(OWN_IDS)) documents.delete(`${show}/comments/${comment.id}`);
  };
  /** Finds a recent comment by a real user whom the host hasn't welcomed yet. */
  const findGuest = (host: string) =>
    documents
      .list(`${show}/comments`, { order: [['createdAt', 'desc']], limit: 5 })
      .filter(({ id: comment }) => !comment.startsWith(OWN_IDS) && !comment.startsWith(id))
      .find(({ data }) => data.type === 'comment' && data.userId !== host && !welcomed.has(data.userId));
  const welcome = (host: string, userId: string) => {
    const { username, firstName } = documents.get(`profiles/${userId}`) ?? {};
    const name = `@${username ?? firstName}`;
    const words = welcomes[welcomed.size % welcomes.length];
    welcomed.add(userId);
    say(host, `${name} ${words}`, [withProfile(documents, { userId, offset: 0, length: name.length })]);
  };

  return () => {
    if (!channels.hasMembers(`comments-${id}`)) {
      if (nextLine) beginAnew();
      return;
    }
    const host = String(readField(documents.get(show), 'primary.userId'));
    const guest = findGuest(host);
    if (guest) return welcome(host, String(guest.data.userId));
    const line = lines[nextLine];
    nextLine += 1;
    if (line) say(...line);
  };
};

/** Adds comments and bids to the seeded shows, for a developer who tries the app alone. Returns a stop function. */
export const keepTalking = (market: Market) => {
  const tables = Object.entries(smallTalk).map(([id, lines]) => openTable(market, id, lines));
  tables.push(createCounterbidder(market, 'ember-night'));
  let next: NodeJS.Timeout;
  const wait = () => {
    next = setTimeout(speak, SHORTEST_PAUSE + Math.random() * (LONGEST_PAUSE - SHORTEST_PAUSE));
  };
  const speak = () => {
    for (const sayNext of tables) sayNext();
    wait();
  };
  wait();
  return () => clearTimeout(next);
};
