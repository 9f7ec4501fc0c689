import { startOfDay } from 'date-fns/startOfDay';
import { type ChatMessage, kLocalMessageId } from '@/domain/chat/ChatMessage';
import { convertDateToSimpleStr } from '@/domain/dates/convertDateToSimpleStr';

export type ChatListItem =
  { type: 'message'; message: ChatMessage } | { type: 'section-title'; title: string; index: number };

/** Newest first, as the list is drawn from the bottom up: a day's title follows that day's messages. */
export const buildChatListItems = (messages: ChatMessage[]) => {
  const shown = messages.filter(({ time, content }) => time && content);
  const items: ChatListItem[] = [];
  let index = 0;
  for (const [place, message] of shown.entries()) {
    items.push({ type: 'message', message });
    const day = startOfDay(message.time);
    const older = shown[place + 1];
    if (older && startOfDay(older.time).getTime() === day.getTime()) continue;
    items.push({ type: 'section-title', title: convertDateToSimpleStr(day) ?? '', index: index++ });
  }
  return items;
};

export const keyOfItem = (item: ChatListItem) => {
  if (item.type === 'section-title') return `section:${item.title}:${item.index}`;
  const id = String(item.message.messageId ?? kLocalMessageId);
  return id === String(kLocalMessageId) ? item.message.clientId : id;
};
