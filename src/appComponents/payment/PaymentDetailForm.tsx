import { StyleSheet, View } from 'react-native';
import { applyMask } from '@/components/forms/applyMask';
import { HollowSelectSvg } from '@/components/forms/HollowSelectSvg';
import { Input, type InputProps } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import type { Form } from '@/components/forms/useForm';
import { useMaskedCaret } from '@/components/forms/useMaskedCaret';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CardValues } from './usePaymentDetailForm';

interface CardFieldProps extends InputProps {
  isValid: boolean;
  /** The format of the input, in which "9" stands for a digit. */
  mask?: string;
}

const CardField = ({ isValid, mask, onChangeText, style, ...input }: CardFieldProps) => {
  const { rpx } = useResponsiveContext();
  const caret = useMaskedCaret(input.value ?? '');
  return (
    <View style={style}>
      <Input
        {...input}
        {...(mask && caret)}
        variant="noBackground"
        onChangeText={(text) => onChangeText?.(mask ? applyMask(mask, text) : text)}
      />
      {isValid && (
        <View style={[styles.mark, { top: rpx(4), right: rpx(4) }]}>
          <HollowSelectSvg size={rpx(12)} />
        </View>
      )}
    </View>
  );
};

/** The phone app's own card fields. Browsers show those of the payment provider. */
export const PaymentDetailForm = ({ form }: { form: Form<CardValues> }) => {
  const { rpx } = useResponsiveContext();
  const renderField = renderControlFormField(form);
  const field = (name: keyof CardValues) => ({
    ...renderField(name),
    isValid: form.valid[name].type === 'valid',
  });
  return (
    <View style={{ gap: rpx(12) }}>
      <CardField
        {...field('name')}
        placeholder="Name on card"
        autoCapitalize="words"
        autoComplete="name"
        textContentType="name"
      />
      <CardField
        {...field('card')}
        mask="9999 9999 9999 9999"
        placeholder="0000 0000 0000 0000"
        aria-label="Card number"
        keyboardType="number-pad"
        autoComplete="cc-number"
        textContentType="creditCardNumber"
      />
      <View style={[styles.row, { gap: rpx(10) }]}>
        <CardField
          {...field('exp')}
          mask="99/99"
          placeholder="MM/YY"
          keyboardType="number-pad"
          autoComplete="cc-exp"
          style={styles.half}
        />
        <CardField
          {...field('cvv')}
          placeholder="000"
          aria-label="CVV"
          keyboardType="number-pad"
          autoComplete="cc-csc"
          style={styles.half}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  mark: { position: 'absolute' },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
