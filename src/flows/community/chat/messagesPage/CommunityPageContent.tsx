import { Activity, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ChatSession } from '@/api/models/messages';
import { useNavigateToChat } from '@/appComponents/chat/useNavigateToChat';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { DraftsProvider, discard, useDrafts } from '@/components/modals/drafts';
import type { SendMessageHandle } from '@/components/navigation/chatParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { buildChatSessionId } from '@/domain/chat/buildChatSessionId';
import { chatColors } from '@/flows/community/chat/chatColors';
import { WiredChatRoom } from '@/flows/community/chat/room/WiredChatRoom';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { CommunityHeader } from './CommunityHeader';
import { NoChatView } from './NoChatView';
import { useSessionListWidth } from './useSessionListWidth';
import { WiredChatSessionList } from './WiredChatSessionList';

const MessagesPage = ({ currentUserId }: { currentUserId?: string }) => {
  const { rpx } = useResponsiveContext();
  const listWidth = useSessionListWidth();
  const insets = useSafeAreaInsets();
  const isMobile = useIsMobileLayout();
  const navigation = useAppModalNavigation();
  const navigateToChat = useNavigateToChat();
  const { events$, activeChat$ } = useGlobalChatContext();
  /** The user whose chat room is open beside the list. */
  const [targetUserId, setTargetUserId] = useState<string>();
  const drafts = useDrafts(true);
  /** Opens a chat room beside the list. Asks first if that would drop a half-typed message. */
  const openPane = (userId: string) => {
    if (userId !== targetUserId) discard(drafts, () => setTargetUserId(userId));
  };
  const openChat = usePersistFn((userId: string) => (isMobile ? navigateToChat(userId) : openPane(userId)));

  useEffect(() => {
    const following = events$.subscribe((event) => {
      if (event.type === 'chat-notification-pressed' && !(isMobile && activeChat$.value))
        openChat(event.message.from.userId);
    });
    return () => following.unsubscribe();
  }, [events$, activeChat$, isMobile, openChat]);

  const onChange = (session: ChatSession, handle: SendMessageHandle) => {
    if (!isMobile && session.targetUserId === targetUserId) return;
    if (isMobile || handle.liveStream) handle.openChat();
    else openPane(session.targetUserId);
  };
  const search = () =>
    navigation.navigate('_searchChatUsers', { onSelect: ({ id }) => openChat(id), onLeaveMessage: openChat });

  const hasPane = !isMobile && currentUserId;
  const room = currentUserId && targetUserId ? { currentUserId, targetUserId } : undefined;
  const column = hasPane ? { width: listWidth } : styles.fill;
  return (
    <DraftsProvider value={drafts}>
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
        <View style={[column, { paddingTop: Math.max(insets.top, rpx(20)) }]}>
          <CommunityHeader onSearch={search} />
          <SignedInOnly>
            {() => (
              <WiredChatSessionList
                selectedSessionId={
                  hasPane && room ? buildChatSessionId(room.currentUserId, room.targetUserId) : undefined
                }
                onChange={onChange}
                onLeaveMessage={openChat}
              />
            )}
          </SignedInOnly>
        </View>
        {(hasPane || room) && (
          // In a narrow window the room is hidden, not unmounted, so that it keeps its draft.
          <Activity mode={hasPane ? 'visible' : 'hidden'}>
            <View style={[styles.fill, styles.pane]}>
              {room ? <WiredChatRoom {...room} /> : <NoChatView />}
            </View>
          </Activity>
        )}
      </SafeAreaView>
    </DraftsProvider>
  );
};

/** The list of conversations. On wide layouts the selected chat room is shown beside it. */
const CommunityPageContent = () => {
  const currentUserId = useCurrentUserId();
  return <MessagesPage key={currentUserId} currentUserId={currentUserId} />;
};
export default CommunityPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: chatColors.page },
  fill: { flex: 1 },
  pane: { borderLeftWidth: 1, borderLeftColor: chatColors.line },
});
