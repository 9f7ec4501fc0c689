import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Account, Accounts } from '@backend/market';
import { sendPush } from '@backend/pushes/sendPush';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { buildChatSessionId } from '@/domain/chat/buildChatSessionId';
import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { chatUserOf } from '@/domain/chat/chatUserOf';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import {
  chatUserPath,
  deliverMessage,
  isBlockedPair,
  markRead,
  messagesPath,
  sessionsPath,
} from './chatRooms';
import { chatSettingsOf } from './chatSettings';

const PAGE_SIZE = 100;

/**
 * Returns the caller's id if the other user exists. A room's path contains the caller's id, so nobody can read others'
 * rooms.
 */
const requirePartner = (accounts: Accounts, me: Account | null, otherId: string) => {
  const { uid } = requireUser(me);
  if (!accounts.get(otherId)) refuse('NOT_FOUND', 'This user does not exist.');
  if (otherId === uid) refuse('FAILED_PRECONDITION', 'You can not write to yourself.');
  return uid;
};

export const chatMessageHandlers: Handlers = {
  chatControllerGetSessions: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const start = params.cursor ?? 0;
    const sessions = documents
      .list(sessionsPath(uid), { order: [['lastMessageId', 'desc']] })
      .slice(start, start + (params.limit ?? PAGE_SIZE));
    return {
      data: sessions.map(({ id: targetUserId, data: { lastMessageTime, unreadCount = 0 } }) => {
        const { name, avatar } = chatUserOf(profileCopy(documents, targetUserId));
        const sessionId = buildChatSessionId(uid, targetUserId);
        return {
          id: sessionId,
          sessionId,
          // The chat list shows this field as the row's text, so it holds the other user's name.
          content: name,
          avatar,
          targetUserId,
          targetUserName: name,
          targetAvatar: avatar,
          lastMessageTime,
          unreadCount: Number(unreadCount),
        };
      }),
    };
  },

  chatControllerGetMessages: ({ params, me, market: { accounts, documents } }) => {
    const toUserId = params.toUserId ?? '';
    const uid = requirePartner(accounts, me, toUserId);
    return documents
      .list(messagesPath(uid, toUserId), {
        where: params.latestMessageId ? [['messageId', '<', Number(params.latestMessageId)]] : [],
        order: [['messageId', 'desc']],
        limit: params.limit ?? PAGE_SIZE,
      })
      .map(({ data }) => data);
  },

  chatControllerSendMessage: ({ params: { sendChatMessage }, me, market, chat }) => {
    const { accounts, documents } = market;
    const { toUserId, clientId, type, text, content, quoteMsg } = sendChatMessage;
    const uid = requirePartner(accounts, me, toUserId);
    if (!clientId) refuse('INVALID_ARGUMENT', 'A message needs an id.', badRequest('clientId'));
    if (type === ChatMessageType.SystemMessage)
      refuse('PERMISSION_DENIED', 'Only the market writes messages of this kind.');
    if (isBlockedPair(documents, uid, toUserId))
      refuse('PERMISSION_DENIED', 'You can not write to this user.');

    const [earlier] = documents.list(messagesPath(uid, toUserId), { where: [['clientId', '==', clientId]] });
    if (earlier) {
      // Apps merge messages by this id, so a reused one could overwrite what the other user has written.
      if (earlier.data.fromUserId !== uid) refuse('ALREADY_EXISTS', 'Another message has this id.');
      // The user has resent a message that had already arrived. Its spinner stops when the app receives this copy.
      return chat.send(uid, SocketEvent.NewMsg, earlier.data);
    }
    const message = { clientId, fromUserId: uid, toUserId, messageType: type, text, content, quoteMsg };
    const record = deliverMessage(documents, chat, message);
    const { isMuted, isCanSendMessageToMe } = chatSettingsOf(documents, toUserId);
    if (isCanSendMessageToMe && !isMuted)
      sendPush(market, toUserId, {
        title: record.fromNickname,
        body: (type === ChatMessageType.Text && text) || 'Has shared something with you',
        data: { type: 'directMessage', message: JSON.stringify(record) },
      });
    markRead(documents, uid, toUserId);
  },

  chatControllerEnterRoom: ({ params: { enterRoomParam }, me, market: { accounts, documents } }) => {
    const { targetUserId } = enterRoomParam;
    const uid = requirePartner(accounts, me, targetUserId);
    documents.set(chatUserPath(uid), { inRoomWith: targetUserId }, { merge: true });
    markRead(documents, uid, targetUserId);
    return 'OK';
  },

  // Messages that arrive in an open room become read when the user writes or leaves, not on arrival. A room stays open
  // if its window is killed, and later messages must still count as unread.
  chatControllerLeaveRoom: ({ me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const { inRoomWith } = documents.get(chatUserPath(uid)) ?? {};
    if (typeof inRoomWith === 'string') markRead(documents, uid, inRoomWith);
    documents.set(chatUserPath(uid), { inRoomWith: null }, { merge: true });
    return 'OK';
  },
};
