import { type ChatMessage, ChatMessageType } from '@/domain/chat/ChatMessage';
import type { ChatRoomAddress } from '@/flows/community/chat/room/ChatContext';

// A room's list is newest first, and is never changed in place.

/** A message that is older than all others is inserted at the newest end, where the user sees it. */
export const getMessageInsertionPos = (list: ChatMessage[], { clientId, time }: ChatMessage) =>
  Math.max(
    0,
    list.findIndex((other) => other.clientId === clientId || other.time < time),
  );

/** System messages can have any sender, so they are matched by their room id. */
export const shouldAcceptMessage = (message: ChatMessage, room: ChatRoomAddress) => {
  if (message.type === ChatMessageType.SystemMessage) return message.roomId === room.roomId;
  const pair = [message.from.userId, message.to.userId];
  return pair.includes(room.currentUserId) && pair.includes(room.targetUserId);
};

export const findMessage = (list: ChatMessage[], { clientId }: ChatMessage) =>
  list.find((other) => other.clientId === clientId);

const isInSameState = (one: ChatMessage, other: ChatMessage) =>
  one.messageId === other.messageId &&
  one.sendStatus === other.sendStatus &&
  one.lastSendErrorMsg === other.lastSendErrorMsg;

/** Replaces a message in its place, or inserts a new one. Returns the same list if nothing changes. */
export const upsertMessage = (list: ChatMessage[], message: ChatMessage) => {
  const held = findMessage(list, message);
  if (held)
    return isInSameState(held, message) ? list : list.map((other) => (other === held ? message : other));
  const place = getMessageInsertionPos(list, message);
  return [...list.slice(0, place), message, ...list.slice(place)];
};

export const without = (list: ChatMessage[], messages: ChatMessage[]) =>
  list.filter((message) => !findMessage(messages, message));

/** Puts the newest page before the list's older messages. If the two don't overlap, the older ones are dropped. */
export const withNewestPage = (list: ChatMessage[], page: ChatMessage[]) => {
  const oldest = page.at(-1);
  const place = oldest ? list.findIndex(({ clientId }) => clientId === oldest.clientId) : -1;
  return place < 0 ? page : [...page, ...without(list.slice(place), page)];
};

/** Adds those of `messages` that the list lacks. */
export const withMissing = (list: ChatMessage[], messages: ChatMessage[]) =>
  messages.reduce(
    (grown, message) => (findMessage(grown, message) ? grown : upsertMessage(grown, message)),
    list,
  );
