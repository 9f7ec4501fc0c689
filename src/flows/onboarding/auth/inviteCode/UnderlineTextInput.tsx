import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { applyMask } from '@/components/forms/applyMask';
import { bareField } from '@/components/forms/bareField';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';

interface UnderlineTextInputProps extends TextInputProps {
  mask?: string;
  placeholderColor?: string;
}

export const UnderlineTextInput = ({
  mask,
  placeholderColor = '#9b9b9b',
  onFocus,
  onBlur,
  onChangeText,
  style,
  ...field
}: UnderlineTextInputProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur });
  return (
    <TextInput
      aria-label={field.placeholder}
      placeholderTextColor={placeholderColor}
      {...field}
      {...focusProps}
      onChangeText={(text) => onChangeText?.(mask ? applyMask(mask, text) : text)}
      style={[
        bareField,
        styles.line,
        { borderBottomColor: isFocused ? primaryDarkColor : Colors.DisabledSolid },
        style,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  line: {
    paddingVertical: 8,
    borderBottomWidth: 3,
    color: 'black',
    textAlign: 'left',
    fontFamily: 'Montserrat-Medium',
    fontSize: 16,
    lineHeight: 22,
  },
});
