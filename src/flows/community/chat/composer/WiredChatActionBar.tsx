import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, TouchableOpacity, View } from 'react-native';
import { focusField } from '@/components/forms/focusField';
import { CloseIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { useChatRoom } from '@/flows/community/chat/actions/useChatRoom';
import { WiredChatMessageView } from '@/flows/community/chat/bubbles/WiredChatMessageView';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { chatFailures } from '@/services/chat/chatDebug';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { MessageInput } from './MessageInput';
import type { ShareEntryType } from './shareMenuEntries';
import { WiredActionMenuButton } from './WiredActionMenuButton';

/** The composer at the bottom of a room, with a preview of the quoted message below its field. */
export const WiredChatActionBar = ({ disabled }: { disabled: boolean }) => {
  const { rpx } = useResponsiveContext();
  const { currentUser, quotedMessage$, messageInputFocused$ } = useChatContext();
  const room = useChatRoom();
  const [quoted, setQuoted] = useBehaviorSubject(quotedMessage$);
  const field = useRef<TextInput>(null);

  useEffect(() => {
    const replying = quotedMessage$.subscribe(
      (message) => message && whenIdle(() => focusField(field.current)),
    );
    return () => replying.unsubscribe();
  }, [quotedMessage$]);

  // No alert: a failed message shows a red dot.
  const sendText = (text: string) =>
    room
      .sendMessage({ type: ChatMessageType.Text, payload: { text } })
      .catch((failure) => chatFailures.error('error send text message: ', failure));

  const { userId } = currentUser;
  const share: Record<ShareEntryType, () => void> = {
    'share-photo': () => room.shareMediaFile('photo'),
    'share-video': () => room.shareMediaFile('video'),
    'share-order-sold': () => room.shareOrder({ userId, mode: 'seller' }),
    'share-order-purchased': () => room.shareOrder({ userId, mode: 'buyer' }),
    'share-collection': room.shareFromCollection,
    'share-store-fav': room.shareFromStoreFavorites,
  };

  return (
    <View style={{ paddingHorizontal: rpx(14) }}>
      <View style={[styles.row, { gap: rpx(5), marginBottom: rpx(8) }]}>
        <MessageInput
          ref={field}
          writer={currentUser}
          disabled={disabled}
          onSend={sendText}
          onFocusChange={(isFocused) => messageInputFocused$.next(isFocused)}
        />
        <WiredActionMenuButton disabled={disabled} onActionPress={(type) => share[type]()} />
      </View>
      {quoted && (
        <View style={[styles.row, { marginTop: -rpx(4), marginBottom: rpx(8) }]}>
          <WiredChatMessageView
            message={quoted}
            mode="quoted-preview"
            onPress={room.onMessagePress}
            // Cut off a long quote, so that it doesn't cover the messages.
            style={[styles.quote, { maxHeight: rpx(128) }]}
          />
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Remove quote"
            onPress={() => setQuoted(undefined)}
            style={{ paddingLeft: rpx(20), paddingRight: rpx(10) }}
          >
            <CloseIcon size={rpx(24)} />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  quote: { flexShrink: 1, overflow: 'hidden' },
});
