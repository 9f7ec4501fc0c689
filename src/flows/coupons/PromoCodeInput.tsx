import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { fitCode } from '@/components/forms/fitCode';
import { focusField } from '@/components/forms/focusField';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { kPromoCodeLength } from '@/domain/coupon/validatePromoCode';
import { CodeInputCell } from './CodeInputCell';

export interface PromoCodeInputHandle {
  focus(): void;
}
interface PromoCodeInputProps {
  ref?: Ref<PromoCodeInputHandle>;
  code: string;
  setCode: (code: string) => void;
}

const cells = Array.from({ length: kPromoCodeLength }, (_, index) => index);

/** Six cells over one invisible text field. Pressing a cell deletes its character and all that follow. */
export const PromoCodeInput = ({ ref, code, setCode }: PromoCodeInputProps) => {
  const field = useRef<TextInput>(null);
  const { isFocused, focusProps } = useFieldFocus();
  useImperativeHandle(ref, () => ({ focus: () => focusField(field.current) }));
  const change = (text: string) => {
    const typed = fitCode(text, kPromoCodeLength);
    setCode(typed);
    // A seventh character is cut off. It must not take the focus away: the user may be about to correct a refused code.
    if (typed !== code && typed.length === kPromoCodeLength) field.current?.blur();
  };
  return (
    <View style={styles.row}>
      <TextInput
        ref={field}
        autoFocus
        aria-label="Promo code"
        keyboardType="ascii-capable"
        autoCapitalize="characters"
        autoCorrect={false}
        caretHidden
        value={code}
        onChangeText={change}
        {...focusProps}
        style={[bareField, styles.field]}
      />
      {cells.map((cell) => (
        <CodeInputCell
          key={cell}
          character={code[cell]}
          isFocused={isFocused && cell === code.length}
          onPress={() => {
            setCode(code.slice(0, cell));
            focusField(field.current);
          }}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 5, padding: 10 },
  field: { position: 'absolute', inset: 0, opacity: 0, fontSize: 16 },
});
