import { useMemo } from 'react';
import { chatSettingItems } from '@/domain/chat/chatSettingItems';

/** The switches of the chat, in the sections in which the settings show them. */
export const useChatSettingItems = (isSeller: boolean) =>
  useMemo(() => chatSettingItems(isSeller), [isSeller]);
