import { use } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReportReasonItems } from '@/appComponents/reports/ReportReasonItems';
import { type ReportDetails, useReport } from '@/appComponents/reports/useReport';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ModalWrapperContext } from '@/components/modals/ModalWrapperContext';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { type ChatMessage, ChatMessageType } from '@/domain/chat/ChatMessage';
import { getMessageText, isLocalImageContent, isLocalVideoContent } from '@/domain/chat/messageContent';
import { chatColors } from '@/flows/community/chat/chatColors';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { BottomActionButton } from './BottomActionButton';

/** What a report shows the moderators: the message's text, or the URL of its picture or video. */
const evidenceOf = (message: ChatMessage) => {
  if (message.type === ChatMessageType.Text) return getMessageText(message);
  if (message.type === ChatMessageType.Picture && !isLocalImageContent(message.content))
    return message.content.imageUrl;
  if (message.type === ChatMessageType.Video && !isLocalVideoContent(message.content))
    return message.content.videoUrl;
  return undefined;
};

const reportOf = (message: ChatMessage, reason: string): ReportDetails => {
  const documentId = String(message.messageId);
  const content = evidenceOf(message);
  return {
    reason,
    reportFrom: { documentId, documentType: 'ChatMessage' },
    reportContent: { contentType: 'ChatMessage', documentId, ...(content && { content }) },
  };
};

const ReportMessagePageContent = ({ message }: { message: ChatMessage }) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const report = useReport(message.from.userId);
  const leaveThen = useLeaveThen();
  return (
    <ScrollView
      style={{ backgroundColor: use(ModalWrapperContext) ? chatColors.sheet : Colors.Black }}
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: 'center',
        gap: rpx(8),
        padding: rpx(10),
        paddingBottom: bottom + rpx(10),
      }}
    >
      {ReportReasonItems.map(({ value, text }) => (
        <BottomActionButton
          key={value}
          theme="light"
          onPress={() => leaveThen(() => report(reportOf(message, value)).catch(onErrorAlert))}
        >
          <Typography.Text bold color={Colors.Gray1}>
            {text}
          </Typography.Text>
        </BottomActionButton>
      ))}
    </ScrollView>
  );
};
export default ReportMessagePageContent;
