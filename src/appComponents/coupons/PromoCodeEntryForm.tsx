import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { useLoading } from '@/components/actions/useLoading';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { bareField } from '@/components/forms/bareField';
import { fitCode } from '@/components/forms/fitCode';
import { focusField } from '@/components/forms/focusField';
import { useUnsavedForm } from '@/components/forms/unsavedForms';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { kPromoCodeLength, validatePromoCode } from '@/domain/coupon/validatePromoCode';
import { DisplayableError } from '@/services/errors/DisplayableError';
import { showAlert } from '@/services/errors/showAlert';
import { readCopiedPromoCode } from './readCopiedPromoCode';

interface PromoCodeEntryFormProps {
  submitCode?: (code: string) => Promise<unknown>;
  onSubmittedCode?: () => void;
  /** Whether the field gets the focus again after `submitCode` threw a `DisplayableError`. */
  autoFocus?: boolean;
}

/** The input for a promo code. An invalid code doesn't disable the button: pressing it shows what is wrong. */
export const PromoCodeEntryForm = ({
  submitCode,
  onSubmittedCode,
  autoFocus = true,
}: PromoCodeEntryFormProps) => {
  const { rpx } = useResponsiveContext();
  const [code, setCode] = useState('');
  const [lastTried, setLastTried] = useState('');
  const form = useUnsavedForm(
    code && code !== lastTried
      ? 'The promo code is not applied yet. Press "Apply" to use it, or delete it.'
      : undefined,
  );
  const field = useRef<TextInput>(null);
  const loading = useLoading();
  useEffect(() => {
    // Browsers would first ask the user for permission to read the clipboard.
    if (Platform.OS !== 'web') readCopiedPromoCode().then((copied) => copied && setCode(copied));
  }, []);

  const { loading: isApplying, onPromise: apply } = useOnPromise(async () => {
    setLastTried(code);
    if (!validatePromoCode(code)) return void showAlert('Please enter a valid 6-character code.');
    if (!submitCode) return;
    loading.show();
    try {
      await submitCode(code);
      setCode('');
      onSubmittedCode?.();
    } catch (failure) {
      if (!(failure instanceof DisplayableError)) throw failure;
      showAlert(failure.message);
      if (autoFocus) focusField(field.current);
    } finally {
      loading.hide();
    }
  });
  const box = { height: rpx(40), minHeight: rpx(40), borderRadius: 8 };
  const text = { fontFamily: FontFamily.SemiBold, fontSize: rpx(12) };
  return (
    <View ref={form} style={[styles.row, { gap: rpx(10) }]}>
      <TextInput
        ref={field}
        aria-label="Promo code"
        placeholder="Enter code"
        placeholderTextColor={Colors.Gray7}
        keyboardType="ascii-capable"
        autoCapitalize="characters"
        autoCorrect={false}
        contextMenuHidden
        selectionColor="black"
        value={code}
        onChangeText={(text) => setCode(fitCode(text, kPromoCodeLength))}
        onSubmitEditing={() => void apply()}
        style={[bareField, styles.field, box, text, { paddingHorizontal: rpx(12) }]}
      />
      <Button
        title="Apply"
        backgroundColor={Colors.Black}
        loading={isApplying}
        onPress={apply}
        style={[box, { paddingHorizontal: rpx(18) }]}
        textStyle={text}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, minWidth: 0, borderWidth: 1, borderColor: '#969696', color: Colors.Black },
});
