import { useEffect, useRef } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { useChatRoom } from '@/flows/community/chat/actions/useChatRoom';
import { usePresentChatMessageContextMenu } from '@/flows/community/chat/menu/ChatMessageContextMenuContext';
import { menuItemsFor } from '@/flows/community/chat/menu/menuItems';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ChatList, type ChatListHandle } from './ChatList';

interface WiredChatMessageListProps {
  onClientBoundRectChange: (place: LayoutRectangle) => void;
}

export const WiredChatMessageList = ({ onClientBoundRectChange }: WiredChatMessageListProps) => {
  const { currentUserId, messageInputFocused$, joinState } = useChatContext();
  const { onMessagePress } = useChatRoom();
  const { presentMenu } = usePresentChatMessageContextMenu();
  const list = useRef<ChatListHandle>(null);

  useEffect(() => {
    const following = messageInputFocused$.subscribe(
      (isFocused) => isFocused && list.current?.scrollToBottom(),
    );
    return () => following.unsubscribe();
  }, [messageInputFocused$]);

  const onMessageLongPress = usePersistFn((message: ChatMessage, targetCoords: LayoutRectangle) => {
    const isOwn = message.from.userId === currentUserId;
    presentMenu({
      message,
      targetCoords,
      alignment: isOwn ? 'right' : 'left',
      menuItems: menuItemsFor(message, { isOwn, isJoined: joinState.status === 'joined' }),
    });
  });

  return (
    <ChatList
      ref={list}
      onMessagePress={onMessagePress}
      onMessageLongPress={onMessageLongPress}
      onClientBoundRectChange={onClientBoundRectChange}
    />
  );
};
