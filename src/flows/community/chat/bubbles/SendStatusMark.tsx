import { ActivityIndicator, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { type ChatMessage, MsgSendStatus } from '@/domain/chat/ChatMessage';
import { useChatMessageAPI } from '@/flows/community/chat/sending/useChatMessageAPI';
import { chatFailures } from '@/services/chat/chatDebug';

/** A spinner while the message is being sent; after a failure, a red dot that resends it when pressed. */
export const SendStatusMark = ({ message }: { message: ChatMessage }) => {
  const { rpx } = useResponsiveContext();
  const { resendMessage } = useChatMessageAPI();
  if (message.sendStatus === MsgSendStatus.sending)
    return (
      <ActivityIndicator aria-label="Sending" color={Colors.Gray5} style={{ transform: [{ scale: 0.7 }] }} />
    );
  if (message.sendStatus !== MsgSendStatus.fail) return null;
  const resend = () =>
    resendMessage(message).catch((failure) =>
      chatFailures.warn('An error occurred while resending message: ', failure),
    );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Resend"
      onPress={resend}
      style={{ padding: rpx(10) }}
    >
      <View style={{ width: rpx(10), height: rpx(10), borderRadius: rpx(5), backgroundColor: Colors.Red }} />
    </TouchableOpacity>
  );
};
