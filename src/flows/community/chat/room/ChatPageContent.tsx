import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ChatRouteParams } from '@/components/navigation/chatParams';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { useSessionListWidth } from '@/flows/community/chat/messagesPage/useSessionListWidth';
import SingleChatRoom from './SingleChatRoom';

/** On wide layouts the room is a card, as wide as it would be beside the conversation list. */
const ChatPageContent = (params: ChatRouteParams) => {
  const { dimens } = useResponsiveContext();
  return (
    <FlowFrame userInterfaceStyle="dark" width={dimens.width - useSessionListWidth()}>
      <SingleChatRoom {...params} />
    </FlowFrame>
  );
};
export default ChatPageContent;
