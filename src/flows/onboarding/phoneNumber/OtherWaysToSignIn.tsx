import { StyleSheet, View } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { kAppleAuthProviderId } from '@/flows/onboarding/providers/kAppleAuthProviderId';
import {
  LoginWithEmail,
  LoginWithFacebook,
  SignInWithApple,
} from '@/flows/onboarding/providers/SignInComponents';
import { useAppleSignIn } from '@/flows/onboarding/providers/useAppleSignIn';
import { useFacebookSignIn } from '@/flows/onboarding/providers/useFacebookSignIn';
import { type Credential, cloud } from '@/services/cloud';
import { useEnablePasswordSignInDebugFlag } from '@/services/debugFlags/namedDebugFlags';
import { useIsFacebookLoginEnabled } from '@/services/publicConfig/useIsFacebookLoginEnabled';

interface OtherWaysToSignInProps {
  /** The sign-in whose account will get the phone number. Its own provider is left out. */
  continued?: Credential;
  scaled?: Rpx;
}

/** Buttons to sign in with another provider instead of a phone number. */
export const OtherWaysToSignIn = ({ continued, scaled }: OtherWaysToSignInProps) => {
  const { rpx } = useResponsiveContext();
  const scale = scaled ?? rpx;
  const navigation = useOnboardingNavigation();
  const [isSigningInWithApple, signInWithApple] = useAppleSignIn();
  const [isSigningInWithFacebook, signInWithFacebook] = useFacebookSignIn();
  const isFacebookEnabled = useIsFacebookLoginEnabled();
  const [isEmailEnabled] = useEnablePasswordSignInDebugFlag();
  const { FacebookAuthProvider, EmailAuthProvider } = cloud.firebaseFull.auth;
  const look = {
    size: scale(51),
    color: '#000',
    activityIndicatorSize: 20,
    contentContainerStyle: { backgroundColor: '#F0F0F0', borderRadius: scale(4) },
  };
  const isOther = (providerId: string) => providerId !== continued?.additionalUserInfo.providerId;
  return (
    <>
      <Typography.Text
        semiBold
        align="center"
        color="#8c8c8c"
        size={scale(16)}
        lineHeight={scale(26)}
        mt={scale(25)}
      >
        {continued ? 'Or try different:' : 'Or continue with:'}
      </Typography.Text>
      <View style={[styles.row, { gap: scale(10), marginTop: scale(15) }]}>
        {isOther(kAppleAuthProviderId) && (
          <SignInWithApple
            {...look}
            iconStyle={{ width: scale(20), height: scale(24) }}
            loading={isSigningInWithApple}
            onPress={signInWithApple}
          />
        )}
        {isFacebookEnabled && isOther(FacebookAuthProvider.PROVIDER_ID) && (
          <LoginWithFacebook
            {...look}
            iconStyle={{ width: scale(30), height: scale(30) }}
            loading={isSigningInWithFacebook}
            onPress={signInWithFacebook}
          />
        )}
        {isEmailEnabled && isOther(EmailAuthProvider.PROVIDER_ID) && (
          <LoginWithEmail
            {...look}
            iconStyle={{ width: scale(15), height: scale(15) }}
            onPress={() => navigation.navigate('_password')}
          />
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
