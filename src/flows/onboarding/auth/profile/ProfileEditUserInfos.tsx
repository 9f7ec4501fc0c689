import { View } from 'react-native';
import { useSetupUserProfile } from '@/appComponents/login/useSetupUserProfile';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useModalWrapperSize } from '@/components/modals/useModalWrapperSize';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { LoginHeader } from '@/flows/onboarding/auth/LoginHeader';
import { TosAndPrivacyPolicy } from '@/flows/onboarding/auth/TosAndPrivacyPolicy';
import { StepPage } from '@/flows/onboarding/StepPage';
import { withoutBackButton } from '@/flows/onboarding/stepHeader';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useProfileForm } from './useProfileForm';

const EditUserInfos = ({ onComplete }: StepParams) => {
  const { rpx } = useResponsiveContext();
  const userId = useCurrentUserId() ?? '';
  const { request: setupProfile } = useSetupUserProfile(userId);
  const { form, usernameInputProps } = useProfileForm(userId);
  const { value, update, valid, touched, loadingState } = form;
  useModalWrapperSize({ height: rpx(500) });
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => events.oldVersionEnterUserInfoPageViewed());

  const { loading, onPromise: save } = useOnPromise(async () => {
    await setupProfile(value);
    void getSavedShareLinkId().then((linkId) =>
      AnalyticEvents.default.onboardingSignupFinishFillNameAndPhone({ linkId }),
    );
    onComplete?.();
  });
  const fieldProps = (name: keyof typeof value) => ({
    value: value[name],
    onChangeText: update[name],
    errorMsg: touched[name] && valid[name].type === 'invalid' ? valid[name].msg : undefined,
  });
  return (
    <StepPage
      footer={
        <View style={{ gap: rpx(10) }}>
          <TosAndPrivacyPolicy />
          <Button title="Next" disabled={!form.allValid} loading={loading} onPress={save} />
        </View>
      }
    >
      <LoginHeader title="Welcome to Zezozoredaz" subtitle="Fill the info below" />
      <View style={{ gap: rpx(10), marginTop: rpx(16) }}>
        <Input
          {...fieldProps('username')}
          {...usernameInputProps}
          placeholder="User Name (aka your screen name) *"
          autoComplete="username"
          textContentType="username"
          autoCapitalize="none"
          editable={!loadingState.username}
        />
        <Input {...fieldProps('firstName')} placeholder="First name *" autoComplete="given-name" />
        <Input {...fieldProps('lastName')} placeholder="Last name *" autoComplete="family-name" />
        <Input
          {...fieldProps('email')}
          onChangeText={(text) => update.email(text.trim())}
          placeholder="Email address *"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          autoComplete="email"
          onSubmitEditing={() => form.allValid && !loading && save()}
        />
      </View>
    </StepPage>
  );
};

export default wrapNavigatorScreen(EditUserInfos, withoutBackButton);
