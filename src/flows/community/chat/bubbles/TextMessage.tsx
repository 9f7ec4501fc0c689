import { memo } from 'react';
import { Colors } from '@/components/look/Colors';
import type { ChatMessageType } from '@/domain/chat/ChatMessage';
import { getMessageText } from '@/domain/chat/messageContent';
import { type BubbleProps, isQuote } from './bubbleShapes';
import { useTextMaxWidth } from './bubbleSizes';
import { BubbleText, TextBox } from './TextBox';

export const TextMessage = memo(({ message, mode }: BubbleProps<ChatMessageType.Text>) => (
  <TextBox mode={mode} style={{ maxWidth: useTextMaxWidth() }}>
    <BubbleText color={isQuote(mode) ? '#d1d1d1' : Colors.White}>{getMessageText(message)}</BubbleText>
  </TextBox>
));
