import { useEffect, useRef, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { readCopiedPromoCode } from '@/appComponents/coupons/readCopiedPromoCode';
import { useLoading } from '@/components/actions/useLoading';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { validatePromoCode } from '@/domain/coupon/validatePromoCode';
import { usePersistFn } from '@/services/async/usePersistFn';
import { DisplayableError } from '@/services/errors/DisplayableError';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { isRefusal } from '@/services/rest/isRefusal';
import { PromoCodeInput, type PromoCodeInputHandle } from './PromoCodeInput';

interface EnterNewPromoCodePageContentProps {
  submitCode?: (code: string) => Promise<unknown>;
  onSubmittedCode?: () => void;
}

/** The form for a promo code, which is submitted as soon as its last character is entered. */
export const EnterNewPromoCodePageContent = ({
  submitCode,
  onSubmittedCode,
}: EnterNewPromoCodePageContentProps) => {
  const [code, setCode] = useState('');
  const field = useRef<PromoCodeInputHandle>(null);
  const copied = useRef<string>(undefined);
  const [retryableCode, setRetryableCode] = useState<string>();
  const loading = useLoading();

  const submit = usePersistFn(async () => {
    if (!submitCode) return;
    setRetryableCode(undefined);
    loading.show();
    try {
      await submitCode(code);
      setCode('');
      onSubmittedCode?.();
    } catch (failure) {
      if (!isRefusal(failure) && !(failure instanceof DisplayableError)) setRetryableCode(code);
      // Text from the clipboard that looks like a promo code is submitted automatically: don't alert its refusal unless
      // the user then types it.
      const isCopied = code === copied.current;
      copied.current = undefined;
      if (isCopied && !(failure instanceof DisplayableError)) return;
      showAlert(errorMessage(failure));
      field.current?.focus();
    } finally {
      loading.hide();
    }
  });
  useEffect(() => {
    readCopiedPromoCode().then((text) => {
      copied.current = text;
      if (text) setCode(text);
    });
  }, []);
  useEffect(() => {
    if (validatePromoCode(code)) void submit();
  }, [code, submit]);

  return (
    <>
      <PromoCodeInput ref={field} code={code} setCode={setCode} />
      <Typography.Text
        medium
        align="center"
        size={12}
        lineHeight={18}
        color={Colors.DisabledSolid}
        style={{ paddingVertical: 10, paddingHorizontal: 20 }}
      >
        Enter code to redeem promotion.
      </Typography.Text>
      {code !== '' && code === retryableCode && (
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={submit}>
          <Typography.Text medium align="center" size={12} lineHeight={24} color={Colors.Blue}>
            Retry
          </Typography.Text>
        </TouchableOpacity>
      )}
    </>
  );
};
