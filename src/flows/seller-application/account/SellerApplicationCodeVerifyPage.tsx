import { useEffect } from 'react';
import { View } from 'react-native';
import { SMSCodeInput } from '@/appComponents/smsCode/SMSCodeInput';
import { useSmsCode } from '@/appComponents/smsCode/useSmsCode';
import { TouchableLink } from '@/components/buttons/TouchableLink';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { SellerApplicationPageContainer } from '@/flows/seller-application/frame/SellerApplicationPageContainer';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import type { SellerApplicationParamList } from '@/flows/seller-application/useSellerApplicationNavigation';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { kVerifiedSmsCode } from '@/services/signIn/recognisedCode$';

const CodeVerify = ({ onVerify, onResendCode }: SellerApplicationParamList['_codeVerify']) => {
  const { rpx, isMobile } = useResponsiveContext();
  const { prevStep$ } = useSellerApplicationContext();
  const { code, setCode, field, startAnew, autoVerified, errorMsg, backButtonPressed } = useSmsCode({
    onVerify,
  });
  useEffect(() => {
    const marking = prevStep$.subscribe(() => {
      backButtonPressed.current = true;
    });
    return () => marking.unsubscribe();
  }, [prevStep$, backButtonPressed]);
  return (
    <SellerApplicationPageContainer
      step="codeVerify"
      contentContainerStyle={[
        { flexGrow: 1, alignItems: 'center' },
        // If the content were centred on phone layouts, the keyboard would cover "Resend now."
        isMobile ? { paddingTop: rpx(60) } : { justifyContent: 'center' },
      ]}
    >
      <Typography.Text semiBold align="center" color="#ccc" size={rpx(14)} lineHeight={rpx(18)} mb={rpx(15)}>
        We texted you a code. Please enter to continue.
      </Typography.Text>
      <ContainerWithErrorTip errorMsg={errorMsg} scaled={rpx}>
        <SMSCodeInput
          ref={field}
          code={autoVerified ? kVerifiedSmsCode : code}
          setCode={setCode}
          keyboardAppearance="dark"
          cellSize={rpx(43)}
          cellStyle={{ borderRadius: rpx(4.3), margin: rpx(5) }}
          textStyle={{ fontSize: rpx(24) }}
        />
      </ContainerWithErrorTip>
      <View style={{ flexDirection: 'row', marginTop: rpx(64) }}>
        <Typography.Text color="#999" size={rpx(12)} lineHeight={rpx(18)}>
          Didn’t receive a code?{' '}
        </Typography.Text>
        <TouchableLink
          text="Resend now."
          onPress={() => void onResendCode().then(startAnew, onErrorAlert)}
          textStyle={{ color: Colors.Lime, fontSize: rpx(12), lineHeight: rpx(18) }}
        />
      </View>
    </SellerApplicationPageContainer>
  );
};

export const SellerApplicationCodeVerifyPage = wrapNavigatorScreen(CodeVerify, { headerShown: false });
