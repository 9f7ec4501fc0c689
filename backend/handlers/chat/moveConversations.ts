import type { Documents } from '@backend/market';
import { buildChatSessionId } from '@/domain/chat/buildChatSessionId';
import { messagesPath, sessionsPath } from './chatRooms';

/** Of two rows for one conversation the later stands, and what is unread in either stays so. */
const joinSession = (documents: Documents, from: string, to: string) => {
  const moved = documents.get(from) ?? {};
  const kept = documents.get(to) ?? {};
  documents.set(to, {
    ...(Number(kept.lastMessageId) > Number(moved.lastMessageId) ? kept : moved),
    unreadCount: Number(kept.unreadCount ?? 0) + Number(moved.unreadCount ?? 0),
  });
};

/** The user of `from` goes on in `to`. Message ids are counted across all rooms, so two histories interleave. */
export const moveConversations = (documents: Documents, from: string, to: string) => {
  const renamed = (uid: unknown) => (uid === from ? to : uid);
  for (const { id: other } of documents.list(sessionsPath(from))) {
    const ownRow = `${sessionsPath(from)}/${other}`;
    const otherRow = `${sessionsPath(other)}/${from}`;
    // Nobody has a room with themselves.
    const goesOn = other !== to;
    for (const { id, data } of documents.list(messagesPath(from, other))) {
      documents.delete(`${messagesPath(from, other)}/${id}`);
      if (goesOn)
        documents.set(`${messagesPath(to, other)}/${id}`, {
          ...data,
          fromUserId: renamed(data.fromUserId),
          toUserId: renamed(data.toUserId),
          sessionId: buildChatSessionId(to, other),
        });
    }
    if (goesOn) {
      joinSession(documents, ownRow, `${sessionsPath(to)}/${other}`);
      joinSession(documents, otherRow, `${sessionsPath(other)}/${to}`);
    }
    documents.delete(ownRow);
    documents.delete(otherRow);
  }
};
