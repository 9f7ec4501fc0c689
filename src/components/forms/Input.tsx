import { type Ref, useId } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { bareField } from './bareField';
import { FieldMessage } from './FieldMessage';
import { focusRing } from './focusRing';
import { splitFieldStyle } from './splitFieldStyle';
import { useCalmMessage } from './useCalmMessage';
import { useFieldColors } from './useFieldColors';
import { useFieldFocus } from './useFieldFocus';
import { useInputMetrics } from './useInputMetrics';

export interface InputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  errorMsg?: string;
  /** "noBackground" is outlined instead of filled. */
  variant?: 'default' | 'noBackground';
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export const Input = ({
  errorMsg,
  variant = 'default',
  style,
  inputStyle,
  onFocus,
  onBlur,
  editable = true,
  ...field
}: InputProps) => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  const colors = useFieldColors();
  const { borderRadius, borderWidth, padding, contentHeight } = useInputMetrics();
  const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur });
  const message = useCalmMessage(errorMsg, field.value, isFocused);
  const messageId = useId();
  const { place, box } = splitFieldStyle(style);

  const isFilled = variant === 'default';
  const restColor = isFilled ? 'transparent' : colors.line;
  const accent = message ? colors.error : isFocused ? colors.focus : undefined;
  const lines = field.multiline ? (field.numberOfLines ?? 3) : 1;
  return (
    <View style={place}>
      <View
        style={[
          styles.box,
          { borderRadius, borderWidth, borderColor: restColor },
          isFilled && [styles.filled, { backgroundColor: colors.fill }],
          box,
          accent && { borderColor: accent },
          isFocused && accent && focusRing(accent),
        ]}
      >
        <TextInput
          aria-label={field.placeholder}
          aria-invalid={!!message}
          aria-describedby={message && messageId}
          placeholderTextColor={colors.hint}
          selectionColor={colors.focus}
          keyboardAppearance={isDarkMode ? 'dark' : 'light'}
          {...field}
          editable={editable}
          {...focusProps}
          style={[
            bareField,
            styles.text,
            {
              padding,
              color: colors.text,
              fontSize: rpx(14),
              minHeight: contentHeight * lines + padding * 2,
            },
            field.multiline ? { lineHeight: contentHeight, textAlignVertical: 'top' } : styles.oneLine,
            !editable && styles.readOnly,
            inputStyle,
          ]}
        />
      </View>
      <FieldMessage id={messageId} message={message} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  filled: { boxShadow: '0px 0px 3px rgba(0, 0, 0, 0.1)' },
  text: { flexGrow: 1, fontFamily: FontFamily.Medium },
  oneLine: { paddingVertical: 0 },
  readOnly: { opacity: 0.5 },
});
