import { memo, useRef } from 'react';
import {
  type LayoutRectangle,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { type ChatMessage, ChatMessageType } from '@/domain/chat/ChatMessage';
import { getQuotedMessage, isDisplayable } from '@/domain/chat/isDisplayable';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { type DisplayMode, isQuote } from './bubbleShapes';
import { GOLDEN_SHARE } from './bubbleSizes';
import { ImageMessage } from './ImageMessage';
import { OrderMessage } from './OrderMessage';
import { ProductMessage } from './ProductMessage';
import { SendStatusMark } from './SendStatusMark';
import { SystemMessage } from './SystemMessage';
import { TextMessage } from './TextMessage';
import { UnsupportedMessage } from './UnsupportedMessage';
import { VideoMessage } from './VideoMessage';

const Bubble = ({ message, mode }: { message: ChatMessage; mode: DisplayMode }) => {
  if (!isDisplayable(message)) return <UnsupportedMessage mode={mode} />;
  switch (message.type) {
    case ChatMessageType.Text:
      return <TextMessage message={message} mode={mode} />;
    case ChatMessageType.Picture:
      return <ImageMessage message={message} mode={mode} />;
    case ChatMessageType.Video:
      return <VideoMessage message={message} mode={mode} />;
    case ChatMessageType.Order:
      return <OrderMessage message={message} mode={mode} />;
    case ChatMessageType.Product:
      return <ProductMessage message={message} mode={mode} />;
    case ChatMessageType.SystemMessage:
      return <SystemMessage message={message} />;
  }
};

/**
 * Shown instead of a message that can't be rendered, such as one with a malformed picture URL, so that the room stays
 * usable.
 */
const BrokenBubble = () => <UnsupportedMessage mode="normal" />;

/** Makes a message focusable with the list's arrow keys, but not with Tab. */
const arrowStop = Platform.select({ web: { tabIndex: -1 as const } });

interface WiredChatMessageViewProps {
  message: ChatMessage;
  /** Don't pass "reply": a message that quotes another one is shown as a reply automatically. */
  mode?: DisplayMode;
  style?: StyleProp<ViewStyle>;
  onPress: (message: ChatMessage) => void;
  /** `place` is the bubble's position in the window. */
  onLongPress?: (message: ChatMessage, place: LayoutRectangle) => void;
}

/** One message, on the left or right depending on its sender, below the message that it quotes. */
export const WiredChatMessageView = memo(
  ({ message, mode = 'normal', style, onPress, onLongPress }: WiredChatMessageViewProps) => {
    const { rpx, dimens } = useResponsiveContext();
    const { currentUserId } = useChatContext();
    const bubble = useRef<View>(null);
    const isInList = !isQuote(mode);
    const isSystem = message.type === ChatMessageType.SystemMessage;
    const isOnRight = isInList && message.from.userId === currentUserId;
    const quoted = isInList ? getQuotedMessage(message) : undefined;
    const limit = isSystem ? undefined : { maxWidth: Math.round(dimens.width * GOLDEN_SHARE) };
    const spaces = {
      paddingVertical: mode === 'quoted' ? 0 : rpx(6),
      paddingHorizontal: isInList ? rpx(15) : 0,
    };
    const askForMenu = () =>
      bubble.current?.measureInWindow((x, y, width, height) =>
        onLongPress?.(message, { x, y, width, height }),
      );
    // Keyboard users can't long-press, but their context-menu key opens the menu too.
    const onContextMenu = (event: Event) => {
      event.preventDefault();
      askForMenu();
    };

    return (
      <View
        style={[spaces, { alignItems: isSystem ? 'center' : isOnRight ? 'flex-end' : 'flex-start' }, style]}
      >
        {quoted && (
          <WiredChatMessageView
            message={quoted}
            mode="quoted"
            onPress={onPress}
            style={[limit, { marginBottom: rpx(2), opacity: 0.5 }]}
          />
        )}
        <View style={[styles.row, isOnRight && styles.fromRight]}>
          <Pressable
            {...(onLongPress && Platform.select({ web: { onContextMenu } }))}
            {...(mode !== 'quoted-preview' && arrowStop)}
            ref={bubble}
            onPress={() => onPress(message)}
            onLongPress={onLongPress && askForMenu}
            delayLongPress={300}
            style={[styles.bubble, limit]}
          >
            <ErrorBoundary fallback={BrokenBubble}>
              <Bubble message={message} mode={isInList && message.quoteMsg ? 'reply' : mode} />
            </ErrorBoundary>
          </Pressable>
          {isInList && message.sendStatus && <SendStatusMark message={message} />}
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, maxWidth: '100%' },
  fromRight: { flexDirection: 'row-reverse' },
  // A long press must open the menu, not select text.
  bubble: { flexShrink: 1, userSelect: 'none' },
});
