import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CountryInput } from './CountryInput';
import type { PhoneBoxProps } from './PhoneBox';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

interface PhoneNumberInputProps {
  prefix: PhoneBoxProps;
  phone: PhoneInputProps;
  style?: StyleProp<ViewStyle>;
}

const PhoneNumberInput = ({ prefix, phone, style }: PhoneNumberInputProps) => (
  <View style={[styles.row, style]}>
    <CountryInput {...prefix} />
    <PhoneInput {...phone} usPrefix={prefix.value === '+1'} />
  </View>
);
export default PhoneNumberInput;

const styles = StyleSheet.create({ row: { flexDirection: 'row', height: 55 } });
