import { type ChatMessage, kLocalMessageId } from '@/domain/chat/ChatMessage';
import { groupByDay } from '@/domain/dates/groupByDay';

export type ChatListItem =
  { type: 'message'; message: ChatMessage } | { type: 'section-title'; title: string; index: number };

/** Newest first, because the list is inverted. So a day's title comes after that day's messages. */
export const buildChatListItems = (messages: ChatMessage[]) => {
  const shown = messages.filter(({ time, content }) => time && content);
  return groupByDay(shown, ({ time }) => new Date(time)).flatMap(({ title, data }, index): ChatListItem[] => [
    ...data.map((message) => ({ type: 'message' as const, message })),
    { type: 'section-title', title, index },
  ]);
};

export const keyOfItem = (item: ChatListItem) => {
  if (item.type === 'section-title') return `section:${item.title}:${item.index}`;
  const id = String(item.message.messageId ?? kLocalMessageId);
  return id === String(kLocalMessageId) ? item.message.clientId : id;
};
