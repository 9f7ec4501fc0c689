import { useRef } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { testId } from '@/domain/basics/testId';
import { applyMask } from './applyMask';
import { PhoneBox, type PhoneBoxProps, styleForFocus } from './PhoneBox';
import { useIOSInputFocusOutFix } from './useIOSInputFocusOutFix';

export interface PhoneInputProps
  extends PhoneBoxProps,
    Pick<
      TextInputProps,
      'autoFocus' | 'placeholderTextColor' | 'onFocus' | 'onBlur' | 'onEndEditing' | 'onSubmitEditing'
    > {}

/** A filled-in or pasted number may bring its calling code along, and no US number begins with 1. */
const withoutUSCode = (text: string) => text.replace(/^\+?1\D?(?=(?:\D*\d){10})/, '');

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
  const format = (text: string) => {
    const number = usPrefix ? withoutUSCode(text) : text;
    // The "+" stays until the calling code behind it is complete.
    if (/^\D*\+/.test(number)) return applyMask('+999999999999999', number);
    return applyMask(usPrefix ? '999-999-9999' : '999999999999999', number);
  };
  return (
    <PhoneBox
      ref={field}
      format={format}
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
