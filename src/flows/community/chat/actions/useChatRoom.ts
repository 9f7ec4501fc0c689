import { StackActions } from '@react-navigation/native';
import { useOpenChatSheet } from '@/appComponents/chat/useOpenChatSheet';
import { useUserProfileHandlerFactory } from '@/appComponents/commonActions/useUserProfileHandlerFactory';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import type { MessagePayload } from '@/flows/community/chat/sending/MessageToSend';
import { useChatMessageAPI } from '@/flows/community/chat/sending/useChatMessageAPI';
import { useOpenMessage } from './useOpenMessage';
import { useShareGoods } from './useShareGoods';
import { useShareMediaFile } from './useShareMediaFile';

/** The actions of a chat room: sending, sharing, opening and reporting messages. */
export const useChatRoom = () => {
  const { currentUser, targetUser, quotedMessage$ } = useChatContext();
  const api = useChatMessageAPI();
  const navigation = useAppModalNavigation();
  const openSheet = useOpenChatSheet();

  /** Attaches the quoted message, if any, and clears it so that the next message doesn't quote it again. */
  const sendMessage = (payload: MessagePayload) => {
    const quoted = quotedMessage$.value;
    quotedMessage$.next(undefined);
    return api.sendMessage({ ...payload, from: currentUser, to: targetUser, quoted });
  };

  return {
    sendMessage,
    resendMessage: api.resendMessage,
    shareMediaFile: useShareMediaFile(sendMessage),
    ...useShareGoods(sendMessage),
    onMessagePress: useOpenMessage(),
    openUserProfile: useUserProfileHandlerFactory({
      isFollowing: false,
      target: 'profile',
      scene: 'chat_room',
      handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
    }),
    reportMessage: (message: ChatMessage) =>
      openSheet('_reportChatMessage', { message }, { width: 300, height: 240, sheetHeight: 250 }),
    openNotificationSettings: () =>
      openSheet('_chatSettings', {}, { width: 375, height: 460, sheetHeight: 500 }),
  };
};
