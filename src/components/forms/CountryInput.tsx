import { StyleSheet } from 'react-native';
import { testId } from '@/domain/basics/testId';
import { applyMask } from './applyMask';
import { PhoneBox, type PhoneBoxProps, styleForFocus } from './PhoneBox';

/** The calling code of a phone number. */
export const CountryInput = ({ containerStyle, ...props }: PhoneBoxProps) => (
  <PhoneBox
    format={(text) => applyMask('+999', text)}
    placeholder="+1"
    aria-label="Country code"
    autoComplete="tel-country-code"
    selectTextOnFocus
    testID={testId('login_country_input')}
    {...props}
    containerStyle={(state) => [styles.box, styleForFocus(containerStyle, state.focused)]}
  />
);

const styles = StyleSheet.create({ box: { width: 61 } });
