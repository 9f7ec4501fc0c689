import { type ReactNode, Suspense } from 'react';
import { EMPTY, tap } from 'rxjs';
import type { SendMessageHandle } from '@/components/navigation/chatParams';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { makeChatDebug } from '@/services/chat/chatDebug';
import { useActiveChat } from '@/services/chat/GlobalChatContext';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useUserProfile } from '@/services/session/useUserProfile';
import { sellerLiveStreamObservable } from '@/services/shows/sellerLiveStreamObservable';
import { useCustomerRelationToUser } from './useCustomerRelationToUser';
import { useNavigateToChat } from './useNavigateToChat';
import { useOpenChatSheet } from './useOpenChatSheet';

const debug = makeChatDebug('sendMsgButton');

interface WiredSendMessageButtonProps {
  targetUserId: string;
  /** Also while the room with this user is on the screen. */
  alwaysRender?: boolean;
  /** Decides in place of the button. */
  onPress?: (handle: SendMessageHandle) => void;
  /** Takes the place of opening the room when the user chooses to write to a seller who is on air. */
  onLeaveMessage?: (sellerId: string) => void;
  /** Stands in until the other one's profile is known. */
  fallback?: ReactNode;
  children: (
    button: Pick<SendMessageHandle, 'hasRelation' | 'liveStream'> & { onPress: () => void },
  ) => ReactNode;
}

const useLiveStreamOf = (userId: string) => {
  const profile = useUserProfile(userId);
  const isSeller = !!profile && isSellerProfile(profile);
  return useLocalObservable(
    () =>
      (isSeller ? sellerLiveStreamObservable(userId) : EMPTY).pipe(
        tap((stream) => stream && debug.info('active live stream of seller %s: %s', userId, stream.id)),
      ),
    [userId, isSeller],
  );
};

const SendMessageButton = ({
  targetUserId,
  onPress,
  onLeaveMessage,
  children,
}: WiredSendMessageButtonProps) => {
  const hasRelation = useCustomerRelationToUser(targetUserId);
  const liveStream = useLiveStreamOf(targetUserId);
  const navigateToChat = useNavigateToChat();
  const openSheet = useOpenChatSheet();

  const openChatWithoutCheck = () => navigateToChat(targetUserId);
  const openChat = () => {
    const sellerId = targetUserId;
    if (!hasRelation) return openSheet('_notCustomerTip', { sellerId }, { width: 375, height: 400 });
    if (!liveStream) return openChatWithoutCheck();
    const liveshow = SpecialUrlCode.liveShow(liveStream.id);
    openSheet('_sellerIsHostingShowTip', { sellerId, liveshow, onLeaveMessage }, { width: 375, height: 460 });
  };
  return children({
    hasRelation,
    liveStream,
    onPress: () =>
      onPress ? onPress({ hasRelation, liveStream, openChat, openChatWithoutCheck }) : openChat(),
  });
};

/** Every way into a conversation. The caller draws the button; nobody gets one to themselves. */
export const WiredSendMessageButton = (props: WiredSendMessageButtonProps) => {
  const { targetUserId, alwaysRender, fallback } = props;
  const currentUserId = useCurrentUserId();
  const isOnScreen = useActiveChat()?.targetUserId === targetUserId;
  if (targetUserId === currentUserId || (isOnScreen && !alwaysRender)) return null;
  return (
    <Suspense fallback={fallback}>
      <SendMessageButton {...props} />
    </Suspense>
  );
};
