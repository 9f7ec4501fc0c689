import { type Ref, useState } from 'react';
import {
  type NativeSyntheticEvent,
  Platform,
  StyleSheet,
  TextInput,
  type TextInputKeyPressEventData,
  TouchableOpacity,
} from 'react-native';
import { ChatUserAvatar } from '@/appComponents/chat/ChatUserAvatar';
import { ignoreSecondPress } from '@/components/actions/ignoreSecondPress';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { bareField } from '@/components/forms/bareField';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { useGrowingField } from '@/components/forms/useGrowingField';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { useCombinedRef } from '@/components/layout/useCombinedRef';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { useDraft } from '@/components/modals/useDraft';
import type { ChatUser } from '@/domain/chat/ChatMessage';
import { SendIcon } from '@/flows/community/chat/chatIcons';
import { usePersistFn } from '@/services/async/usePersistFn';
import { nextInputText } from './nextInputText';

const rim = ['#7d7d7d45', '#dddddd80'] as const;
const focusedRim = ['#E4FF5F45', '#E4FF5FAA'] as const;

const RETURN = 13;

interface MessageInputProps {
  ref?: Ref<TextInput>;
  writer: ChatUser;
  disabled: boolean;
  /** Called with the trimmed text, which is never empty. */
  onSend: (text: string) => void;
  onFocusChange: (isFocused: boolean) => void;
}

/** The message field: the user's avatar, an input that grows with its text, and the send button. */
export const MessageInput = ({ ref, writer, disabled, onSend, onFocusChange }: MessageInputProps) => {
  const { rpx } = useResponsiveContext();
  const [text, setText] = useState('');
  const growingField = useGrowingField(text);
  const field = useCombinedRef(growingField, ref);
  const { isFocused, focusProps } = useFieldFocus({
    onFocus: () => onFocusChange(true),
    onBlur: () => onFocusChange(false),
  });
  const trimmed = text.trim();
  useDraft(Boolean(trimmed));
  const send = usePersistFn(
    () => {
      if (!trimmed) return;
      onSend(trimmed);
      setText('');
    },
    { decorator: ignoreSecondPress },
  );
  /** In desktop browsers, sends the message on Return. The field's own submit would also remove the focus. */
  const sendFromDesk = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    const { keyCode, shiftKey } = event.nativeEvent as unknown as KeyboardEvent;
    // While an input method (IME) is composing, Return only confirms its text, and has a different key code.
    if (keyCode !== RETURN || shiftKey) return;
    event.preventDefault();
    send();
  };
  const metrics = {
    minHeight: rpx(32),
    maxHeight: rpx(128),
    fontSize: rpx(13),
    lineHeight: rpx(16),
    // Android centres the line by itself.
    paddingVertical: Platform.OS === 'android' ? 0 : rpx(8),
    marginHorizontal: rpx(10),
  };

  return (
    <GradientBorder
      colors={isFocused ? focusedRim : rim}
      innerBgColor={Colors.Black}
      borderRadius={rpx(25)}
      style={[styles.pill, { minHeight: rpx(50) }]}
    >
      <ChatUserAvatar user={writer} size={rpx(32)} initialsScale={0.4} style={{ marginLeft: rpx(8) }} />
      <TextInput
        {...focusProps}
        {...Platform.select({ web: { rows: 1 } })}
        ref={field}
        value={text}
        onChangeText={(changed) => setText((before) => nextInputText(before, changed))}
        onKeyPress={isDesktopBrowser() ? sendFromDesk : undefined}
        onSubmitEditing={send}
        editable={!disabled}
        multiline
        // Without this, Return doesn't submit a multiline field.
        blurOnSubmit
        placeholder="Say Hi"
        aria-label="Say Hi"
        placeholderTextColor={Colors.Gray3}
        returnKeyLabel="Send"
        returnKeyType="send"
        enablesReturnKeyAutomatically
        style={[bareField, styles.field, metrics, { marginVertical: rpx(8) }]}
      />
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Send"
        disabled={disabled}
        onPress={() => {
          send();
          if (isDesktopBrowser()) growingField.current?.focus();
        }}
        hitSlop={10}
        style={[
          styles.send,
          {
            width: rpx(24),
            height: rpx(24),
            marginRight: rpx(12),
            backgroundColor: trimmed ? '#E4FF5F' : '#E4FF5F88',
          },
        ]}
      >
        <SendIcon size={rpx(16)} fill={Colors.Black} opacity={trimmed ? 1 : 0.75} />
      </TouchableOpacity>
    </GradientBorder>
  );
};

const styles = StyleSheet.create({
  pill: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    minWidth: 0,
    color: Colors.White,
    fontFamily: FontFamily.Medium,
    textAlignVertical: 'center',
  },
  send: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 1000,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Gray1,
  },
});
