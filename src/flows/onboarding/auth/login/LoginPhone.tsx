import { StyleSheet, View } from 'react-native';
import { CaptchaPlace } from '@/appComponents/login/CaptchaPlace';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import PhoneNumberInput from '@/components/forms/PhoneNumberInput';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { testId } from '@/domain/basics/testId';
import type { LoginParams } from '@/flows/onboarding/auth/AuthParamList';
import { LoginHeader } from '@/flows/onboarding/auth/LoginHeader';
import { TosAndPrivacyPolicy } from '@/flows/onboarding/auth/TosAndPrivacyPolicy';
import { useAuthNavigation } from '@/flows/onboarding/auth/useAuthNavigation';
import { usePhoneNumber } from '@/flows/onboarding/auth/usePhoneNumber';
import { loginWithFacebook } from '@/flows/onboarding/providers/loginWithFacebook';
import {
  LoginWithEmail,
  LoginWithFacebook,
  SignInWithApple,
} from '@/flows/onboarding/providers/SignInComponents';
import { signInWithApple } from '@/flows/onboarding/providers/signInWithApple';
import { StepPage } from '@/flows/onboarding/StepPage';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { sleep } from '@/services/async/sleep';
import { useEnablePasswordSignInDebugFlag } from '@/services/debugFlags/namedDebugFlags';
import { config, localBackendUrl } from '@/services/environment';
import { useIsFacebookLoginEnabled } from '@/services/publicConfig/useIsFacebookLoginEnabled';
import { onLoginBegin, onLoginEnd } from './recordLogin';
import { TextWithSellerLink } from './TextWithSellerLink';
import { useContinueAfterLogin } from './useContinueAfterLogin';
import { useFinishLogin } from './useFinishLogin';
import { usePhoneLogin } from './usePhoneLogin';

/** For developers with a deployment's services. The local backend accepts any number, so visitors type their own. */
const SAMPLE_NUMBER = config.isProd || localBackendUrl ? '' : '2223334445';

/** Returns a function that closes the sign-in card, and then opens the seller application. */
const useBecomeASeller = () => {
  const { goBack } = useAuthNavigation();
  const rootStack = useRootNavigation();
  return async () => {
    goBack();
    await sleep(500);
    rootStack.navigate('becomeASeller');
  };
};

const LoginPhonePage = ({
  skipOnboarding,
  avatar,
  onFinish,
  headerText = 'Log in or sign up',
  headerTextStyle,
  title = 'Please log in or create an account to join us',
  bodyText = 'Welcome to Zezozoredaz, the #1 community to Dezi, Vivu, Vorevi!',
}: LoginParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAuthNavigation();
  const [captchaId] = useAuthCaptchaId();
  const { inputs, number, isValid } = usePhoneNumber(SAMPLE_NUMBER);
  const phone = usePhoneLogin(number, captchaId);
  const apple = useOnPromise(() => signInWithApple({ onLoginBegin, onLoginEnd }));
  const facebook = useOnPromise(() => loginWithFacebook({ onLoginBegin, onLoginEnd }));
  const isFacebookEnabled = useIsFacebookLoginEnabled();
  const [isEmailEnabled] = useEnablePasswordSignInDebugFlag();
  const becomeASeller = useBecomeASeller();
  usePageViewTracking((events) => events.oldVersionLoginOrSignupPageViewed());
  const finish = useFinishLogin({ skipOnboarding, onFinish });
  useContinueAfterLogin(finish, apple.loading || facebook.loading, phone.signIns);

  const square = { size: rpx(36) };
  return (
    <StepPage footer={<TosAndPrivacyPolicy />}>
      <LoginHeader avatar={avatar} title={headerText} subtitle={title} titleStyle={headerTextStyle} />
      <PhoneNumberInput
        {...inputs}
        phone={{ ...inputs.phone, onSubmitEditing: () => isValid && !phone.loading && phone.onPromise() }}
        style={{ height: rpx(42), marginTop: rpx(16) }}
      />
      <CaptchaPlace id={captchaId} />
      <View style={{ marginVertical: rpx(14) }}>
        <TextWithSellerLink text={bodyText} onLinkPress={becomeASeller} />
      </View>
      <Button
        title="Log in with phone number"
        testID={testId('login_phone_button')}
        disabled={!isValid}
        loading={phone.loading}
        onPress={phone.onPromise}
      />
      <Typography.Text align="center" size={rpx(12)} color={Colors.Gray7} marginVertical={rpx(8)}>
        or
      </Typography.Text>
      <View style={[styles.providers, { gap: rpx(12), marginBottom: rpx(12) }]}>
        <SignInWithApple
          {...square}
          iconStyle={{ width: rpx(15), height: rpx(18) }}
          loading={apple.loading}
          onPress={apple.onPromise}
        />
        {isFacebookEnabled && (
          <LoginWithFacebook
            {...square}
            iconStyle={{ width: rpx(20), height: rpx(20) }}
            loading={facebook.loading}
            onPress={facebook.onPromise}
          />
        )}
        {(!config.isProd || isEmailEnabled) && (
          <LoginWithEmail
            {...square}
            onPress={() => navigation.replace('loginEmailForDevOnly', { skipOnboarding, avatar, onFinish })}
          />
        )}
      </View>
      <TextWithSellerLink
        text={'Interested in selling on Zezozoredaz? \nBecome a Seller.'}
        onLinkPress={becomeASeller}
      />
    </StepPage>
  );
};

const styles = StyleSheet.create({ providers: { flexDirection: 'row', justifyContent: 'center' } });

export default wrapNavigatorScreen(LoginPhonePage);
