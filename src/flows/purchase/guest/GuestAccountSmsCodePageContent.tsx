import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CaptchaPlace } from '@/appComponents/login/CaptchaPlace';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import { usePurchaseScreenSafeAreaInsets } from '@/appComponents/showSheet/usePurchaseScreenSafeAreaInsets';
import { SMSCodeInput } from '@/appComponents/smsCode/SMSCodeInput';
import { explainSmsCodeFailure, useSmsCode } from '@/appComponents/smsCode/useSmsCode';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { LoadingIndicatorProvider } from '@/components/actions/LoadingIndicatorProvider';
import { useLoading } from '@/components/actions/useLoading';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Button } from '@/components/buttons/Button';
import { TouchableLink } from '@/components/buttons/TouchableLink';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { kVerifiedSmsCode } from '@/services/signIn/recognisedCode$';
import type { GuestAccountSmsCodeParams } from './GuestAccountParams';

const verifyingFailed = 'An error occurred while verifying your phone number. Please try again later!';

const CodeEntry = ({ phoneNumber, onVerify, onResendCode, onCancel }: GuestAccountSmsCodeParams) => {
  const { rpx } = useResponsiveContext();
  const { top } = usePurchaseScreenSafeAreaInsets();
  const [height, setHeight] = useState<number>();
  const loading = useLoading();
  const [captchaId, renewCaptcha] = useAuthCaptchaId();
  const navBack = useNavBack();

  const verify = async (code: string) => {
    loading.show();
    try {
      await onVerify(code, navBack);
    } catch (failure) {
      showAlert(explainSmsCodeFailure(failure) ?? verifyingFailed);
      // `useSmsCode` empties the cells after a wrong code.
      throw failure;
    } finally {
      loading.hide();
    }
  };
  const { code, setCode, field, startAnew, autoVerified, isCodeFilled, onConfirm } = useSmsCode({
    onVerify: verify,
  });
  const resend = async () => {
    loading.show();
    try {
      await onResendCode(captchaId);
      startAnew();
    } catch (failure) {
      showAlert(errorMessage(failure));
    } finally {
      loading.hide();
      // A captcha can be used only once.
      renewCaptcha();
    }
  };

  const isLow = height !== undefined && height < rpx(600);
  const text = { size: rpx(14), lineHeight: rpx(21), color: Colors.Gray2 };
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <PanelScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: top + rpx(24), paddingBottom: rpx(24) }]}
      >
        <Typography.Title level={1} bold align="center">
          Confirm Its You
        </Typography.Title>
        <AppIcon fill={Colors.Purple} innerFill={Colors.White} style={{ marginVertical: rpx(20) }} />
        <Typography.Text {...text} align="center" style={{ maxWidth: rpx(280) }}>
          Please enter the code sent to the phone number ending with{' '}
          <Typography.Text bold color={Colors.Black}>
            {phoneNumber.slice(-4)}
          </Typography.Text>{' '}
          below:
        </Typography.Text>
        <View style={{ marginTop: rpx(isLow ? 40 : 72) }}>
          <SMSCodeInput
            ref={field}
            code={autoVerified ? kVerifiedSmsCode : code}
            setCode={setCode}
            keyboardAppearance="dark"
          />
        </View>
        <View style={[styles.resend, { marginTop: rpx(isLow ? 24 : 64) }]}>
          <Typography.Text {...text}>Didn’t receive a code? </Typography.Text>
          <TouchableLink
            text="Resend now."
            hitSlop={8}
            onPress={resend}
            textStyle={[styles.resendNow, { fontSize: rpx(14), lineHeight: rpx(21) }]}
          />
        </View>
        <CaptchaPlace id={captchaId} />
      </PanelScrollView>
      <PanelBottomView style={[styles.bar, { gap: rpx(14) }]}>
        <Button
          title="Submit Code"
          backgroundColor={Colors.Black}
          onPress={() => isCodeFilled && onConfirm(code)}
        />
        <TouchableLink
          text="Cancel"
          hitSlop={8}
          onPress={() => {
            navBack();
            onCancel?.();
          }}
          textStyle={[styles.cancel, { fontSize: rpx(14), lineHeight: rpx(21) }]}
        />
      </PanelBottomView>
    </View>
  );
};

/** Asks a guest for the code that was sent to their phone. */
const GuestAccountSmsCodePageContent = (params: GuestAccountSmsCodeParams) => (
  <UserInterfaceIdiomProvider name="guest-checkout/sms-code" userInterfaceStyle="light">
    <LoadingIndicatorProvider loadingIndicator={<DefaultLoadingIndicator />}>
      <CodeEntry {...params} />
    </LoadingIndicatorProvider>
  </UserInterfaceIdiomProvider>
);
export default GuestAccountSmsCodePageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { alignItems: 'center', paddingHorizontal: 20 },
  resend: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  resendNow: { color: Colors.Purple, fontFamily: FontFamily.SemiBold },
  bar: { backgroundColor: Colors.White },
  cancel: { textAlign: 'center', color: Colors.Gray2, fontFamily: FontFamily.SemiBold },
});
