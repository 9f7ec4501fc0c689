import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { LinkButton } from '@/components/buttons/LinkButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { validateEmail } from '@/domain/validators/validateEmail';
import type { LoginParams } from '@/flows/onboarding/auth/AuthParamList';
import { LoginHeader } from '@/flows/onboarding/auth/LoginHeader';
import { useAuthNavigation } from '@/flows/onboarding/auth/useAuthNavigation';
import { StepPage } from '@/flows/onboarding/StepPage';
import { cloud } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { InputField } from './InputField';
import { TextWithSellerLink } from './TextWithSellerLink';
import { useFinishLogin } from './useFinishLogin';

/** Developers sign in here without a phone. */
const LoginEmailPage = ({ skipOnboarding, avatar, onFinish }: LoginParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAuthNavigation();
  const [mode, setMode] = useState<'email' | 'token'>('email');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [token, setToken] = useState('');
  const [isSignedIn, setIsSignedIn] = useState(false);
  const isEmail = mode === 'email';
  const isFilledIn = isEmail ? validateEmail(email).type === 'valid' && !!password.trim() : !!token.trim();

  const { loading, onPromise: signIn } = useOnPromise(async () => {
    const { user } = await (isEmail
      ? cloud.auth.signInWithEmailAndPassword(email, password)
      : cloud.auth.signInWithCustomToken(token));
    const profile = await userProfileDoc(user.uid).get();
    await OnboardingStateManager.shared.userLoggedIn(!profile.exists);
    setIsSignedIn(true);
  });

  const userId = useCurrentUserId();
  const finish = useFinishLogin({ skipOnboarding, onFinish });
  const hasFinished = useRef(false);
  useEffect(() => {
    if (!userId || hasFinished.current) return;
    hasFinished.current = true;
    finish().catch(onErrorAlert);
  }, [userId, finish]);

  return (
    <StepPage>
      <LoginHeader
        avatar={avatar}
        title="Login by Email Or Custom Token (Dev Only)"
        titleStyle={{ fontSize: 16 }}
        subtitle="To continue watching the stream, please log in or create an account"
      />
      <View style={{ gap: rpx(10), marginVertical: rpx(16) }}>
        {isEmail ? (
          <>
            <InputField
              placeholder="Email address"
              value={email}
              onChangeText={setEmail}
              autoCapitalize="none"
              keyboardType="email-address"
            />
            <InputField
              placeholder="Login password"
              value={password}
              onChangeText={setPassword}
              secureTextEntry
            />
          </>
        ) : (
          <InputField
            placeholder="Custom token"
            value={token}
            onChangeText={setToken}
            multiline
            style={styles.token}
          />
        )}
      </View>
      <TextWithSellerLink text="Welcome to Zezozoredaz, the #1 community to Dezi, Vivu, Vorevi!" />
      <Button
        title="Login"
        disabled={!isFilledIn || isSignedIn}
        loading={loading}
        onPress={signIn}
        style={{ marginVertical: rpx(16) }}
      />
      <View style={styles.links}>
        <LinkButton title="Login with Phone" onPress={() => navigation.replace('login', { onFinish })} />
        <LinkButton
          title={isEmail ? 'Login with Custom Token' : 'Login with Email'}
          onPress={() => setMode(isEmail ? 'token' : 'email')}
        />
      </View>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  token: { height: 80, paddingVertical: 8 },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
});

export default wrapNavigatorScreen(LoginEmailPage);
