/*
 * Gathers what the components of a chat room share into one context value: the address, the state
 * of joining, both profiles with the chat users derived from them, and two subjects for the
 * composer. Joining doesn't wait for the profiles, and a failed join doesn't hold back the
 * children; only a missing profile does. The message store's provider sits inside the room's
 * context, so it can read that context.
 */
import { type PropsWithChildren, type ReactNode, useMemo, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { chatUserOf } from '@/domain/chat/chatUserOf';
import { ChatMessageContextProvider } from '@/flows/community/chat/store/ChatMessageContext';
import { useUserProfile } from '@/services/session/useUserProfile';
import { ChatContext, type ChatRoomAddress, type JoinState } from './ChatContext';
import { useJoinChatRoom } from './useJoinChatRoom';

const createComposerSubjects = () => ({
  messageInputFocused$: new BehaviorSubject(false),
  quotedMessage$: new BehaviorSubject<ChatMessage | undefined>(undefined),
});

interface ChatContextProviderProps extends PropsWithChildren<ChatRoomAddress> {
  /** Rendered instead of the children until both profiles have loaded. */
  renderFallback: (joinState: JoinState) => ReactNode;
}

/** Joins the room immediately, and renders the children when both profiles have loaded. */
export const ChatContextProvider = ({ children, renderFallback, ...address }: ChatContextProviderProps) => {
  const { roomId, currentUserId, targetUserId, transient } = address;
  const { state: joinState, enterAgain } = useJoinChatRoom(address);
  const currentUserProfile = useUserProfile(currentUserId, null);
  const targetUserProfile = useUserProfile(targetUserId, null);
  // State keeps the same two subjects across renders, so subscribers aren't cut off. They are
  // replaced only by a remount.
  const [subjects] = useState(createComposerSubjects);
  // Memoized because a new value re-renders the context's consumers. It is falsy while either
  // profile is missing.
  const room = useMemo(
    () =>
      currentUserProfile &&
      targetUserProfile && {
        ...subjects,
        roomId,
        currentUserId,
        targetUserId,
        transient,
        joinState,
        enterAgain,
        currentUserProfile,
        targetUserProfile,
        currentUser: chatUserOf(currentUserProfile),
        targetUser: chatUserOf(targetUserProfile),
      },
    [
      subjects,
      roomId,
      currentUserId,
      targetUserId,
      transient,
      joinState,
      enterAgain,
      currentUserProfile,
      targetUserProfile,
    ],
  );
  // The fallback gets the join state as an argument, since it is rendered outside the context.
  if (!room) return renderFallback(joinState);
  return (
    <ChatContext value={room}>
      <ChatMessageContextProvider>{children}</ChatMessageContextProvider>
    </ChatContext>
  );
};
