import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { useTheme } from '@/components/look/useTheme';

export const InputField = ({ style, onFocus, onBlur, ...field }: TextInputProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur });
  return (
    <TextInput
      aria-label={field.placeholder}
      placeholderTextColor={Colors.Gray7}
      {...field}
      {...focusProps}
      style={[bareField, styles.box, { borderColor: isFocused ? primaryDarkColor : Colors.Gray4 }, style]}
    />
  );
};

const styles = StyleSheet.create({
  box: {
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 5,
    color: 'black',
    fontFamily: FontFamily.Normal,
    fontSize: 12,
  },
});
