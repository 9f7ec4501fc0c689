import { useRef } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { testId } from '@/domain/basics/testId';
import { maskPhoneNumber } from './maskPhoneNumber';
import { PhoneBox, type PhoneBoxProps, styleForFocus } from './PhoneBox';
import { useIOSInputFocusOutFix } from './useIOSInputFocusOutFix';

export interface PhoneInputProps
  extends PhoneBoxProps,
    Pick<
      TextInputProps,
      'autoFocus' | 'placeholderTextColor' | 'onFocus' | 'onBlur' | 'onEndEditing' | 'onSubmitEditing'
    > {}

/** The part of a phone number after the calling code. */
export const PhoneInput = ({
  usPrefix = false,
  autoFocus = true,
  placeholderTextColor = Colors.Gray4,
  containerStyle,
  ...props
}: PhoneInputProps & { usPrefix?: boolean }) => {
  const field = useRef<TextInput>(null);
  useIOSInputFocusOutFix(field);
  return (
    <PhoneBox
      ref={field}
      format={(text) => maskPhoneNumber(text, usPrefix)}
      placeholder={usPrefix ? '000-000-0000' : undefined}
      placeholderTextColor={placeholderTextColor}
      aria-label="Phone number"
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      returnKeyType="done"
      autoFocus={autoFocus}
      testID={testId('login_phone_input')}
      {...props}
      containerStyle={({ focused }) => [styles.box, styleForFocus(containerStyle, focused)]}
    />
  );
};

const styles = StyleSheet.create({ box: { flexGrow: 1, flexShrink: 1, marginLeft: 18 } });
