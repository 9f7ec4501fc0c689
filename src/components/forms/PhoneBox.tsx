import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { bareField } from './bareField';
import { useFieldFocus } from './useFieldFocus';
import { useMaskedCaret } from './useMaskedCaret';

type FocusStyle<Style> = StyleProp<Style> | ((state: { focused: boolean }) => StyleProp<Style>);

export const styleForFocus = (style: FocusStyle<ViewStyle & TextStyle>, focused: boolean) =>
  typeof style === 'function' ? style({ focused }) : style;

/** The properties that both text fields of a phone number have. */
export interface PhoneBoxProps {
  value?: string;
  editable?: boolean;
  disabled?: boolean;
  onChange?: (text: string) => void;
  containerStyle?: FocusStyle<ViewStyle>;
  inputStyle?: FocusStyle<TextStyle>;
  keyboardAppearance?: TextInputProps['keyboardAppearance'];
}

interface MaskedBoxProps extends PhoneBoxProps, Omit<TextInputProps, 'onChange' | 'value' | 'style'> {
  ref?: Ref<TextInput>;
  /** Formats the typed text. */
  format: (text: string) => string;
}

/** One of the two underlined text fields of a phone number. */
export const PhoneBox = ({
  format,
  value = '',
  editable = true,
  disabled = false,
  onChange,
  containerStyle,
  inputStyle,
  onFocus,
  onBlur,
  ...field
}: MaskedBoxProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const { isFocused: focused, focusProps } = useFieldFocus({ onFocus, onBlur });
  const shown = format(value);
  const caretProps = useMaskedCaret(shown);
  return (
    <View
      style={[
        styles.box,
        { borderBottomColor: focused ? primaryDarkColor : Colors.DisabledSolid },
        styleForFocus(containerStyle, focused),
      ]}
    >
      <TextInput
        keyboardType="phone-pad"
        // In a larger font, a full number would be cut off at both ends.
        maxFontSizeMultiplier={1.1}
        {...field}
        {...caretProps}
        {...focusProps}
        value={shown}
        editable={editable && !disabled}
        onChangeText={(text) => onChange?.(format(text))}
        style={[bareField, styles.text, styleForFocus(inputStyle, focused)]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderBottomWidth: 3 },
  text: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    borderWidth: 0,
    color: 'black',
    textAlign: 'center',
    fontFamily: 'Montserrat-Medium',
    fontSize: 20,
  },
});
