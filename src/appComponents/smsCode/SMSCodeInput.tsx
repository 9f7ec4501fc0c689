import { type Ref, useReducer } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { BlinkingCaret } from '@/components/forms/BlinkingCaret';
import { bareField } from '@/components/forms/bareField';
import { focusRing } from '@/components/forms/focusRing';
import { useFieldColors } from '@/components/forms/useFieldColors';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { Typography } from '@/components/look/Typography';
import { kSmsCodeLength } from './useSmsCode';

interface SMSCodeInputProps {
  ref?: Ref<TextInput>;
  /** The text in the cells, one character for each. */
  code: string;
  setCode: (code: string) => void;
  keyboardAppearance?: 'default' | 'light' | 'dark';
  cellSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  cellStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const cells = Array.from({ length: kSmsCodeLength }, (_, index) => index);

/** Six cells over one text field, so that pasting, dictating and the phone's own suggestion all work. */
export const SMSCodeInput = ({
  ref,
  code,
  setCode,
  keyboardAppearance,
  cellSize = 44,
  containerStyle,
  cellStyle,
  textStyle,
}: SMSCodeInputProps) => {
  const colors = useFieldColors();
  const { isFocused, focusProps } = useFieldFocus();
  // Each tap moves the field's hidden caret; a re-render puts it back behind the last character.
  const [, keepCaretAtEnd] = useReducer((taps: number) => taps + 1, 0);
  const active = Math.min(code.length, kSmsCodeLength - 1);
  return (
    <View style={[styles.row, containerStyle]}>
      {cells.map((cell) => (
        <View
          key={cell}
          style={[
            styles.cell,
            { width: cellSize, height: cellSize, backgroundColor: colors.fill, borderColor: colors.line },
            isFocused && cell === active && { borderColor: colors.focus, ...focusRing(colors.focus) },
            cellStyle,
          ]}
        >
          <Typography.Text bold size={cellSize / 2} color={colors.text} style={[styles.character, textStyle]}>
            {code[cell]}
          </Typography.Text>
          {isFocused && cell === code.length && <BlinkingCaret height={cellSize / 2} color={colors.focus} />}
        </View>
      ))}
      <TextInput
        ref={ref}
        autoFocus
        aria-label="Code"
        inputMode="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        keyboardAppearance={keyboardAppearance}
        caretHidden
        value={code}
        onChangeText={(text) => setCode(text.replace(/\D/g, '').slice(0, kSmsCodeLength))}
        selection={{ start: code.length, end: code.length }}
        onSelectionChange={keepCaretAtEnd}
        {...focusProps}
        style={[bareField, styles.field]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', justifyContent: 'center' },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: 5,
    borderRadius: 6,
    borderWidth: 1,
  },
  character: { textAlign: 'center' },
  // Not lower: iOS sends no touches to a view that is nearly invisible.
  field: { position: 'absolute', inset: 0, opacity: 0.02, fontSize: 16 },
});
