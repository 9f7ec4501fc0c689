import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { memo, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLogin } from '@/appComponents/login/useLogin';
import { useCallbackWithPresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { ProfileUserType } from '@/domain/enums/users';
import { isSeller } from '@/domain/profile/isSeller';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { UserButton } from './UserButton';

interface WiredUserButtonProps {
  style?: StyleProp<ViewStyle>;
}

const OfCurrentUser = ({ style }: WiredUserButtonProps) => {
  const navigation = useAppModalNavigation();
  const route = useRoute();
  const { login } = useLogin();
  const current = useCurrentUserProfile();
  const profile = current && current.userType !== ProfileUserType.guest ? current : null;
  const ownPage = profile && isSeller(profile) ? 'storefront' : 'me';
  const openOwnPage = useCallbackWithPresentSellerOnboardingWhenNeeded(
    () => {
      // On a phone in landscape the user's own page may be open already, as a tab.
      if (getFocusedRouteNameFromRoute(route) !== 'user') navigation.navigate(ownPage);
    },
    { canSkip: true },
  );
  return <UserButton profile={profile} onLogin={() => login()} onPress={openOwnPage} style={style} />;
};

/** Opens the login for visitors and guests, and their own page for everybody else. */
export const WiredUserButton = memo((props: WiredUserButtonProps) => (
  <Suspense>
    <OfCurrentUser {...props} />
  </Suspense>
));
