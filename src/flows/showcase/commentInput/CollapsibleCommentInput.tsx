import { type RefObject, useRef } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  TextInput,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { ActionButton, kActionButtonSize } from '@/flows/showcase/auction/ActionButton';
import { CommentIcon, SendIcon } from './icons';
import { type CollapseOptions, useCollapse } from './useCollapse';

export interface CollapsibleCommentInputProps extends CollapseOptions {
  text?: string;
  onChange?: (text: string) => void;
  onSubmit?: (text: string | undefined) => void;
  inputRef?: RefObject<TextInput | null>;
  onFocus?: () => void;
  onBlur?: () => void;
  /** If set, the field has an "@" button that begins a mention. */
  onMentionClicked?: () => void;
  inputPlaceholder?: string;
  inputPlaceholderTextColor?: ColorValue;
  inputMaxLength?: number;
  style?: StyleProp<ViewStyle>;
}

/** A one-line text field with a send button. In a narrow row it shrinks to an icon. */
export const CollapsibleCommentInput = ({
  text,
  onChange,
  onSubmit,
  inputRef,
  onFocus,
  onBlur,
  onMentionClicked,
  inputPlaceholder = 'Say something...',
  inputPlaceholderTextColor = 'rgba(255, 255, 255, 0.54)',
  inputMaxLength = 280,
  style,
  ...collapseOptions
}: CollapsibleCommentInputProps) => {
  const ownRef = useRef<TextInput>(null);
  const field = inputRef ?? ownRef;
  const { isCollapsed, expand, animatedStyle, ...focus } = useCollapse(field, collapseOptions);
  const { primaryLightColor } = useTheme().colors;
  const canSend = Boolean(text?.trim());
  const submit = () => onSubmit?.(text);
  return (
    <ActionButton style={[styles.control, style]} animatedStyle={animatedStyle}>
      <TextInput
        ref={field}
        value={text}
        onChangeText={(written) => {
          focus.onWrite();
          onChange?.(written);
        }}
        onSubmitEditing={submit}
        onFocus={() => {
          focus.onFocus();
          onFocus?.();
        }}
        onBlur={() => {
          focus.onBlur();
          onBlur?.();
        }}
        placeholder={inputPlaceholder}
        placeholderTextColor={inputPlaceholderTextColor}
        maxLength={inputMaxLength}
        returnKeyType="send"
        // On desktops the user can go on writing; on phones the keyboard closes and uncovers the show.
        blurOnSubmit={!isDesktopBrowser()}
        tabIndex={isCollapsed ? -1 : 0}
        style={[bareField, styles.field, isCollapsed && styles.shutField]}
      />
      {onMentionClicked && !isCollapsed && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Mention somebody"
          onPress={onMentionClicked}
          hitSlop={10}
          style={styles.mentionKey}
        >
          <Typography.Text bold size={13} lineHeight={16} color={primaryLightColor}>
            @
          </Typography.Text>
        </TouchableOpacity>
      )}
      <View style={styles.end}>
        {isCollapsed ? (
          <CommentIcon fill={primaryLightColor} />
        ) : (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Send"
            disabled={!canSend}
            onPress={submit}
            style={[styles.send, { opacity: canSend ? 1 : 0.1 }]}
          >
            <SendIcon fill={primaryLightColor} />
          </TouchableOpacity>
        )}
      </View>
      {isCollapsed && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={inputPlaceholder}
          onPress={expand}
          style={StyleSheet.absoluteFill}
        />
      )}
    </ActionButton>
  );
};

const styles = StyleSheet.create({
  control: { minWidth: kActionButtonSize },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingLeft: 20,
    color: Colors.White,
    fontFamily: FontFamily.Medium,
    fontSize: 14,
  },
  // Android doesn't focus a field without a width: the negative margin leaves it one point.
  shutField: { opacity: 0, paddingLeft: 0, marginRight: -1 },
  mentionKey: {
    width: 24,
    height: 24,
    marginLeft: 8,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Black,
  },
  end: {
    width: kActionButtonSize,
    height: kActionButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Small enough for its focus ring to stay within the pill.
  send: {
    width: kActionButtonSize - 10,
    height: kActionButtonSize - 10,
    borderRadius: kActionButtonSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
