import type { ComponentProps } from 'react';
import { useLogin } from '@/appComponents/login/useLogin';
import { LinkButton } from '@/components/buttons/LinkButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

/** For those who buy as a guest and have an account, or want one. */
export const GuestSignInButton = (link: Partial<ComponentProps<typeof LinkButton>>) => {
  const { rpx } = useResponsiveContext();
  const { login } = useLogin();
  // By the ID token: after a sign-in the profile comes a moment later.
  if (!useIsCurrentUserAnonymous()) return null;
  return (
    <LinkButton
      title="Login for Faster Checkout (Optional)"
      hitSlop={8}
      textStyle={{
        fontFamily: FontFamily.SemiBold,
        fontSize: rpx(12),
        color: Colors.Black,
        textAlign: 'center',
      }}
      onPress={() => login()}
      {...link}
    />
  );
};
