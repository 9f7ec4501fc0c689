import type { ComponentProps } from 'react';
import { useLogin } from '@/appComponents/login/useLogin';
import { LinkButton } from '@/components/buttons/LinkButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

/** Lets a visitor or a guest sign in, or create an account. Hidden from users who have one. */
export const GuestSignInButton = (link: Partial<ComponentProps<typeof LinkButton>>) => {
  const { rpx } = useResponsiveContext();
  const { login } = useLogin();
  // Reads the ID token, not the profile, which is loaded only a moment after the sign-in.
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
