import { useEffect, useRef } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import type { ChatSession } from '@/api/models/messages';
import { usePollWhileUnread } from '@/appComponents/chat/usePollWhileUnread';
import { WiredSendMessageButton } from '@/appComponents/chat/WiredSendMessageButton';
import { useMyBlockedUserIdSet } from '@/appComponents/commonActions/useMyBlockedUserIdSet';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import type { SendMessageHandle } from '@/components/navigation/chatParams';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import { useChatSessionContext } from '@/services/chat/sessions/ChatSessionContext';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useUserProfile } from '@/services/session/useUserProfile';
import { ChatListSessionHeader } from './ChatListSessionHeader';
import { EmptyView } from './EmptyView';
import { SessionCell } from './SessionCell';

interface WiredChatSessionListProps {
  selectedSessionId?: string;
  onChange: (session: ChatSession, handle: SendMessageHandle) => void;
  /** Called instead of opening the room's page if the user leaves a message for a seller who is live. */
  onLeaveMessage?: (userId: string) => void;
}

const WiredSessionCell = ({
  session,
  selectedSessionId,
  onChange,
  onLeaveMessage,
}: WiredChatSessionListProps & { session: ChatSession }) => {
  const profile = useUserProfile(session.targetUserId, null);
  return (
    <WiredSendMessageButton
      alwaysRender
      hasRelation
      targetUserId={session.targetUserId}
      onPress={(handle) => onChange(session, handle)}
      onLeaveMessage={onLeaveMessage}
    >
      {({ liveStream, onPress }) => (
        <SessionCell
          session={session}
          initials={profileDisplayTextForAvatarFallback(profile)}
          selected={session.sessionId === selectedSessionId}
          isLive={Boolean(liveStream)}
          onPress={onPress}
        />
      )}
    </WiredSendMessageButton>
  );
};

const SeparatorLine = () => <View style={styles.separator} />;

export const WiredChatSessionList = (props: WiredChatSessionListProps) => {
  const { sessions$, status$, loadSessions, catchUp } = useChatSessionContext();
  const [{ isLoading, isRefreshing, error }] = useBehaviorSubject(status$);
  const blocked = useMyBlockedUserIdSet();
  const sessions = useBehaviorSubject(sessions$)[0].filter(({ targetUserId }) => !blocked.has(targetUserId));
  useEffect(() => void loadSessions(), [loadSessions]);
  usePollWhileUnread(
    sessions.some(({ unreadCount }) => Number(unreadCount) > 0),
    catchUp,
  );

  // An error from an earlier visit has already been shown.
  const shownError = useRef(error);
  useEffect(() => {
    if (error && error !== shownError.current)
      void showAlert(
        `An error occurred while loading sessions for you, please try again later. (${errorMessage(error)})`,
      );
    shownError.current = error;
  }, [error]);

  return (
    <>
      <ChatListSessionHeader sessionCount={sessions.length} loading={isLoading} />
      <FlatList
        data={sessions}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <WiredSessionCell {...props} session={item} />}
        ItemSeparatorComponent={SeparatorLine}
        ListEmptyComponent={error ? <ListFailure onRetry={() => loadSessions()} /> : <EmptyView />}
        // Disabled during the first load, not removed: that would remount the list.
        refreshControl={
          <RefreshControl
            enabled={!isLoading}
            refreshing={isRefreshing}
            onRefresh={() => loadSessions({ refresh: true })}
            tintColor={Colors.Gray5}
          />
        }
        contentContainerStyle={styles.content}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.Black },
});
