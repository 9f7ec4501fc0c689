import { type Ref, useCallback, useImperativeHandle, useMemo, useRef } from 'react';
import { ActivityIndicator, FlatList, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { WiredChatMessageView } from '@/flows/community/chat/bubbles/WiredChatMessageView';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { useChatMessageContext } from '@/flows/community/chat/store/ChatMessageContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { arrowKeys } from './arrowKeys';
import { buildChatListItems, type ChatListItem, keyOfItem } from './chatListItems';
import { DockingButton } from './DockingButton';
import { SectionHeader } from './SectionHeader';
import { useDocking } from './useDocking';

export interface ChatListHandle {
  scrollToBottom(): void;
}

interface ChatListProps {
  ref?: Ref<ChatListHandle>;
  onMessagePress: (message: ChatMessage) => void;
  /** `place` is the bubble's position in the window. */
  onMessageLongPress: (message: ChatMessage, place: LayoutRectangle) => void;
  /** Called with the list's position in the room. */
  onClientBoundRectChange: (place: LayoutRectangle) => void;
}

/** New messages don't move the list if the reader has scrolled away from the newest one. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 50 };

export const ChatList = ({
  ref,
  onMessagePress,
  onMessageLongPress,
  onClientBoundRectChange,
}: ChatListProps) => {
  const { rpx } = useResponsiveContext();
  const room = useChatMessageContext();
  const { messages$, status$, loadMoreMessages, reload } = room;
  const [messages] = useBehaviorSubject(messages$);
  const [{ isLoading, isLoadingMore, hasMore, error, olderPageError }] = useBehaviorSubject(status$);
  const { joinState, enterAgain } = useChatContext();
  const items = useMemo(() => buildChatListItems(messages), [messages]);
  const list = useRef<FlatList<ChatListItem>>(null);
  const { isShown, newMsgCount, scrollToBottom, scrollProps } = useDocking(list, room);
  useImperativeHandle(ref, () => ({ scrollToBottom }), [scrollToBottom]);

  const renderItem = useCallback(
    ({ item }: { item: ChatListItem }) =>
      item.type === 'section-title' ? (
        <SectionHeader title={item.title} />
      ) : (
        <WiredChatMessageView
          message={item.message}
          onPress={onMessagePress}
          onLongPress={onMessageLongPress}
        />
      ),
    [onMessagePress, onMessageLongPress],
  );

  const retry = () => {
    void reload();
    enterAgain();
  };
  const drawOldestEnd = () => {
    if (olderPageError) return <ListFailure onRetry={loadMoreMessages} />;
    return isLoadingMore ? <ActivityIndicator color={Colors.Gray5} style={{ margin: rpx(10) }} /> : null;
  };

  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => onClientBoundRectChange(nativeEvent.layout)}>
      <FlatList
        {...scrollProps}
        {...arrowKeys}
        ref={list}
        inverted
        data={items}
        keyExtractor={keyOfItem}
        renderItem={renderItem}
        initialNumToRender={20}
        scrollEventThrottle={10}
        maintainVisibleContentPosition={keepPlace}
        onEndReached={() => hasMore && !isLoading && !isLoadingMore && !olderPageError && loadMoreMessages()}
        ListHeaderComponent={
          error || joinState.status === 'failed' ? (
            <ListFailure onRetry={retry} style={!items.length && { marginTop: rpx(40) }} />
          ) : null
        }
        ListFooterComponent={drawOldestEnd()}
        contentContainerStyle={[styles.content, { paddingVertical: rpx(10) }]}
      />
      {isShown && <DockingButton newMsgCount={newMsgCount} onPress={scrollToBottom} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // The list is inverted, so "flex-end" is its top.
  content: { flexGrow: 1, justifyContent: 'flex-end' },
});
