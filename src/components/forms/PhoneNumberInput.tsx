import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CountryInput } from './CountryInput';
import type { PhoneBoxProps } from './PhoneBox';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

interface PhoneNumberInputProps {
  prefix: PhoneBoxProps;
  phone: PhoneInputProps;
  style?: StyleProp<ViewStyle>;
}

/** The world's calling codes have one to three digits, and none begins with another. */
const callingCode = /^\+(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;

const PhoneNumberInput = ({ prefix, phone, style }: PhoneNumberInputProps) => {
  /** If the typed or pasted number begins with a calling code, that moves into its own box. */
  const changePhone = (text: string) => {
    const code = callingCode.exec(text)?.[0];
    if (!code) return phone.onChange?.(text);
    if (code !== prefix.value) {
      const { value = '' } = phone;
      // A "+" typed in front of an existing number doesn't make its first digits a calling code.
      const isPutBefore = !value.startsWith('+') && value.replace(/\D/g, '').endsWith(text.slice(1));
      if (isPutBefore) return phone.onChange?.(text.slice(1));
      if (prefix.editable === false) return phone.onChange?.(text);
      prefix.onChange?.(code);
    }
    phone.onChange?.(text.slice(code.length));
  };
  return (
    <View style={[styles.row, style]}>
      <CountryInput {...prefix} />
      <PhoneInput {...phone} onChange={changePhone} usPrefix={prefix.value === '+1'} />
    </View>
  );
};
export default PhoneNumberInput;

const styles = StyleSheet.create({ row: { flexDirection: 'row', height: 55 } });
