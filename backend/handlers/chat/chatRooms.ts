import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import type { ChatGateway } from '@backend/server/chatGateway';
import { buildChatSessionId } from '@/domain/chat/buildChatSessionId';
import { chatUserOf } from '@/domain/chat/chatUserOf';
import { type PrivateMessageEventData, SocketEvent } from '@/domain/chat/PrivateMessageEventData';

/** Holds a user's chat settings and the room that is open. */
export const chatUserPath = (uid: string) => `chatUsers/${uid}`;
/** Holds a user's list of conversations: one document for each, under the other user's id. */
export const sessionsPath = (uid: string) => `${chatUserPath(uid)}/sessions`;
export const messagesPath = (one: string, other: string) =>
  `chatRooms/${buildChatSessionId(one, other)}/messages`;

const COUNTER = 'chatCounters/messages';

export interface NewMessage extends Pick<PrivateMessageEventData, 'text' | 'quoteMsg'> {
  clientId: string;
  fromUserId: string;
  toUserId: string;
  messageType: number;
  /** JSON text. */
  content: string;
}

export const isBlockedPair = (documents: Documents, one: string, other: string) =>
  documents.has(`profiles/${one}/blocked/${other}`) || documents.has(`profiles/${other}/blocked/${one}`);

export const markRead = (documents: Documents, uid: string, targetUserId: string) => {
  const session = `${sessionsPath(uid)}/${targetUserId}`;
  if (documents.has(session)) documents.update(session, { unreadCount: 0 });
};

/** Writes a message into its room, and brings that conversation to the top of both lists. */
export const recordMessage = (documents: Documents, message: NewMessage, time = new Date()) => {
  const { fromUserId, toUserId } = message;
  const from = chatUserOf(profileCopy(documents, fromUserId));
  const to = chatUserOf(profileCopy(documents, toUserId));
  const messageId = Number(documents.get(COUNTER)?.last ?? 0) + 1;
  documents.set(COUNTER, { last: messageId });
  const record = {
    text: '',
    quoteMsg: '',
    ...message,
    messageId,
    sessionId: buildChatSessionId(fromUserId, toUserId),
    createdAt: time.toISOString(),
    fromNickname: from.name,
    fromAvatar: from.avatar,
    toNickname: to.name,
    toAvatar: to.avatar,
  } satisfies PrivateMessageEventData;
  documents.set(`${messagesPath(fromUserId, toUserId)}/${messageId}`, record);

  const latest = { lastMessageId: messageId, lastMessageTime: record.createdAt };
  const received = `${sessionsPath(toUserId)}/${fromUserId}`;
  documents.set(received, { ...latest, unreadCount: Number(documents.get(received)?.unreadCount ?? 0) + 1 });
  documents.set(`${sessionsPath(fromUserId)}/${toUserId}`, latest, { merge: true });
  return record;
};

/** Stores a message and sends it to all windows of both users. */
export const deliverMessage = (documents: Documents, chat: ChatGateway, message: NewMessage) => {
  const record = recordMessage(documents, message);
  for (const uid of [message.fromUserId, message.toUserId]) chat.send(uid, SocketEvent.NewMsg, record);
  return record;
};
