import type { ReactNode } from 'react';
import { EMPTY, tap } from 'rxjs';
import { useLoading } from '@/components/actions/useLoading';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { SendMessageHandle } from '@/components/navigation/chatParams';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { useHasGone } from '@/services/async/useHasGone';
import { usePersistFn } from '@/services/async/usePersistFn';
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
  /** Renders the button even while the chat with this user is open. */
  alwaysRender?: boolean;
  /** The two already have a conversation: skips the check whether one is the other's customer. */
  hasRelation?: boolean;
  /** Called instead of opening the chat; `handle` can still open it. */
  onPress?: (handle: SendMessageHandle) => void;
  /** Called instead of opening the chat when the user chooses to leave a message for a seller who is live. */
  onLeaveMessage?: (sellerId: string) => void;
  children: (button: Pick<SendMessageHandle, 'liveStream'> & { onPress: () => void }) => ReactNode;
}

const useLiveStreamOf = (userId: string) => {
  const profile = useUserProfile(userId, null);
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
  hasRelation: isRelated = false,
  onPress,
  onLeaveMessage,
  children,
}: WiredSendMessageButtonProps) => {
  const fetchRelation = useCustomerRelationToUser(targetUserId);
  const liveStream = useLiveStreamOf(targetUserId);
  const navigateToChat = useNavigateToChat();
  const openSheet = useOpenChatSheet();
  const loading = useLoading();

  const press = usePersistFn((hasRelation: boolean) => {
    const openChatWithoutCheck = () => navigateToChat(targetUserId);
    const openChat = () => {
      const sellerId = targetUserId;
      if (!hasRelation) return openSheet('_notCustomerTip', { sellerId }, { width: 375, height: 400 });
      if (!liveStream) return openChatWithoutCheck();
      const liveshow = SpecialUrlCode.liveShow(liveStream.id);
      openSheet(
        '_sellerIsHostingShowTip',
        { sellerId, liveshow, onLeaveMessage },
        { width: 375, height: 460 },
      );
    };
    if (onPress) onPress({ hasRelation, liveStream, openChat, openChatWithoutCheck });
    else openChat();
  });
  const hasGone = useHasGone();
  const { onPromise: fetchRelationAndPress } = useOnPromise(async () => {
    loading.show();
    const hasRelation = await fetchRelation().finally(loading.hide);
    if (!hasGone.current) press(hasRelation);
  });
  return children({ liveStream, onPress: () => (isRelated ? press(true) : fetchRelationAndPress()) });
};

/**
 * A button that opens the chat with a user, rendered by `children`. Renders nothing if that user is the signed-in one.
 */
export const WiredSendMessageButton = (props: WiredSendMessageButtonProps) => {
  const { targetUserId, alwaysRender } = props;
  const currentUserId = useCurrentUserId();
  const isOnScreen = useActiveChat()?.targetUserId === targetUserId;
  if (targetUserId === currentUserId || (isOnScreen && !alwaysRender)) return null;
  return <SendMessageButton {...props} />;
};
