import type { Documents } from '@backend/market';
import { buildChatSessionId } from '@/domain/chat/buildChatSessionId';
import { messagesPath, sessionsPath } from './chatRooms';

/** Merges two list entries for the same conversation: keeps the newer one and adds up the unread messages. */
const joinSession = (documents: Documents, from: string, to: string) => {
  const moved = documents.get(from) ?? {};
  const kept = documents.get(to) ?? {};
  documents.set(to, {
    ...(Number(kept.lastMessageId) > Number(moved.lastMessageId) ? kept : moved),
    unreadCount: Number(kept.unreadCount ?? 0) + Number(moved.unreadCount ?? 0),
  });
};

/** Moves all conversations to another account. Message ids are global, so two histories merge in order. */
export const moveConversations = (documents: Documents, from: string, to: string) => {
  const renamed = (uid: unknown) => (uid === from ? to : uid);
  for (const { id: other } of documents.list(sessionsPath(from))) {
    const ownRow = `${sessionsPath(from)}/${other}`;
    const otherRow = `${sessionsPath(other)}/${from}`;
    // Messages between the two accounts are deleted: nobody has a room with themselves.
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
