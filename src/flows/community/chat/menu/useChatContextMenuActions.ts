import {
  type ChatMessage,
  ChatMessageType,
  MsgSendStatus,
  SystemMessageType,
} from '@/domain/chat/ChatMessage';
import { getImageAddress, getMessageText } from '@/domain/chat/messageContent';
import { useChatRoom } from '@/flows/community/chat/actions/useChatRoom';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { copyText } from '@/services/sharing/copyText';
import { setImageToClipboardAsync } from './setImageToClipboardAsync';

const onCopyMessageContent = async (message: ChatMessage) => {
  if (message.type === ChatMessageType.Text) await copyText(getMessageText(message));
  if (message.type === ChatMessageType.SystemMessage && message.content.type === SystemMessageType.Text)
    await copyText(message.content.content?.text ?? '');
  const picture = message.type === ChatMessageType.Picture && getImageAddress(message);
  if (picture) await setImageToClipboardAsync(picture);
};

const hasFailed = ({ sendStatus }: ChatMessage) => sendStatus === MsgSendStatus.fail;

export const useChatContextMenuActions = () => {
  const { events$ } = useGlobalChatContext();
  const { quotedMessage$, currentUserProfile, targetUserProfile } = useChatContext();
  const { reportMessage, openUserProfile, resendMessage } = useChatRoom();
  return {
    onCopyMessageContent,
    onReplyToMessage: (message: ChatMessage) => quotedMessage$.next(message),
    onReportMessage: reportMessage,
    onViewProfile: ({ from }: ChatMessage) =>
      openUserProfile(from.userId === currentUserProfile.id ? currentUserProfile : targetUserProfile),
    onResendMessage: async (message: ChatMessage) => {
      if (hasFailed(message)) await resendMessage(message);
    },
    onRemoveFailedMessage: (message: ChatMessage) => {
      if (hasFailed(message)) events$.next({ type: 'remove-pending-message', message });
    },
  };
};
