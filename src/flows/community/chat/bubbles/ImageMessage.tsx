import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ChatMessageType } from '@/domain/chat/ChatMessage';
import { getImageAddress, getMessageThumbnailUrl } from '@/domain/chat/messageContent';
import { type BubbleProps, getChatMessageBorderRadiusStyles, isQuote } from './bubbleShapes';
import { useMessageImageSize } from './bubbleSizes';
import { MediaRow } from './MediaRow';

export const ImageMessage = memo(({ message, mode }: BubbleProps<ChatMessageType.Picture>) => {
  const { rpx } = useResponsiveContext();
  const size = useMessageImageSize(message.content);
  const uri = getMessageThumbnailUrl(message) ?? getImageAddress(message);
  if (isQuote(mode))
    return (
      <MediaRow label="Image" mode={mode}>
        <KesImage uri={uri} style={StyleSheet.absoluteFill} />
      </MediaRow>
    );
  return (
    <KesImage
      uri={uri}
      accessibilityLabel="Image"
      style={[size, getChatMessageBorderRadiusStyles(rpx(8), mode), { backgroundColor: '#222' }]}
    />
  );
});
