/*
 * Assembles the chat room of two users and reports a failure to join it. The room's id is derived
 * from the two user ids and passed to the context provider, which shows a placeholder until the
 * profiles are there and the real content afterwards. Both can raise the alert about a failed
 * join, but they are never mounted together. The content stacks header, message list and composer,
 * and passes the list's measured rectangle to the context menu as its boundary.
 */
import { type PropsWithChildren, Suspense, useEffect, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import { useIsUserBlocked } from '@/appComponents/commonActions/useIsUserBlocked';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { buildChatSessionId } from '@/domain/chat/buildChatSessionId';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { WiredChatActionBar } from '@/flows/community/chat/composer/WiredChatActionBar';
import { WiredChatMessageList } from '@/flows/community/chat/list/WiredChatMessageList';
import {
  AriaHiddenUnderContextMenu,
  ChatMessageContextMenuContextProvider,
} from '@/flows/community/chat/menu/ChatMessageContextMenuContext';
import { WiredContextMenu } from '@/flows/community/chat/menu/WiredContextMenu';
import { useChatMessageContext } from '@/flows/community/chat/store/ChatMessageContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useWatchValue } from '@/services/async/useWatchValue';
import { showAlert } from '@/services/errors/showAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { type ChatRoomAddress, type JoinState, useChatContext } from './ChatContext';
import { ChatContextProvider } from './ChatContextProvider';
import { ChatNavHeader } from './ChatNavHeader';
import { ChatSubHeader } from './ChatSubHeader';
import { ContentWrapper } from './ContentWrapper';
import { useRoomActionSheet } from './useRoomActionSheet';

interface ContentProps extends PropsWithChildren {
  backButton?: boolean;
  /** Called when the user has dismissed the alert about the failed join. */
  onJoinFailure?: () => void;
}

/**
 * An error without a message, such as undefined or a thrown string, is reported as 'unknown'.
 */
const alertJoinFailure = (error: unknown) =>
  showAlert(
    'Error',
    `Sorry but we cannot join the chat room right now. Please try again later. \n(error: ${(error as Error | undefined)?.message || 'unknown'})`,
  );

/**
 * Shown until both profiles have loaded. It draws no back button, so a room that would have one (`backButton`)
 * goes back by itself if joining fails.
 */
const RoomPlaceholder = ({ joinState, backButton }: { joinState: JoinState; backButton?: boolean }) => {
  // The effect below depends on this function; if it changed between renders, the effect would run
  // again and show a second alert.
  const goBack = usePersistFn(useSafeNavBack({ fallbackToHome: true }));
  useEffect(() => {
    if (joinState.status !== 'failed') return;
    // The alert can outlast the placeholder, for instance when the profiles arrive while it is
    // open. Going back then would close a room that has appeared in the meantime.
    let isShown = true;
    void alertJoinFailure(joinState.error).then(() => isShown && backButton && goBack());
    return () => {
      isShown = false;
    };
  }, [joinState, backButton, goBack]);
  return null;
};

const Header = ({ backButton }: ContentProps) => {
  const { currentUserId, targetUserId, currentUserProfile } = useChatContext();
  // The spinner follows the message store's status, not the state of joining.
  const [{ isLoading }] = useBehaviorSubject(useChatMessageContext().status$);
  return (
    <ChatNavHeader
      isLoading={isLoading}
      backButton={backButton}
      onBackPress={useSafeNavBack({ fallbackToHome: true })}
      onSettingsPress={useRoomActionSheet()}
    >
      {isSellerProfile(currentUserProfile) && (
        <ChatSubHeader storeId={currentUserId} buyerId={targetUserId} />
      )}
    </ChatNavHeader>
  );
};

/**
 * For a blocked user the composer is left out, while the messages stay readable. Otherwise it is
 * disabled until the room has been joined.
 */
const Content = ({ backButton, onJoinFailure, children }: ContentProps) => {
  const { joinState, targetUserId } = useChatContext();
  const isBlocked = useIsUserBlocked(targetUserId);
  const [boundary, setBoundary] = useState<LayoutRectangle>();
  // The room stays on screen after a failure. What follows the alert is up to `onJoinFailure`;
  // without it, `then` receives undefined and nothing more happens.
  useWatchValue(joinState, () => {
    if (joinState.status === 'failed') void alertJoinFailure(joinState.error).then(onJoinFailure);
  });
  // The context menu is a sibling of the wrapper around the room's parts, so whatever that wrapper
  // hides doesn't include the menu.
  return (
    <ChatMessageContextMenuContextProvider boundary={boundary}>
      <ContentWrapper>
        <AriaHiddenUnderContextMenu>
          <Header backButton={backButton} />
          <WiredChatMessageList onClientBoundRectChange={setBoundary} />
          {!isBlocked && <WiredChatActionBar disabled={joinState.status !== 'joined'} />}
          {children}
        </AriaHiddenUnderContextMenu>
        <WiredContextMenu />
      </ContentWrapper>
    </ChatMessageContextMenuContextProvider>
  );
};

/** The signed-in user's chat with one other user. Remounts when either of them changes. */
export const WiredChatRoom = ({
  currentUserId,
  targetUserId,
  transient,
  ...content
}: Omit<ChatRoomAddress, 'roomId'> & ContentProps) => {
  // Also used as the key below, which ties the join state and the composer's subjects to a single
  // room.
  const roomId = buildChatSessionId(currentUserId, targetUserId);
  // The Suspense boundary is inside the provider: content that suspends leaves the room blank for
  // a moment, but the provider stays mounted and joining goes on.
  return (
    <ChatContextProvider
      key={roomId}
      roomId={roomId}
      currentUserId={currentUserId}
      targetUserId={targetUserId}
      transient={transient}
      renderFallback={(joinState) => (
        <RoomPlaceholder joinState={joinState} backButton={content.backButton} />
      )}
    >
      <Suspense>
        <Content {...content} />
      </Suspense>
    </ChatContextProvider>
  );
};
